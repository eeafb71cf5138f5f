import { PanelControl } from '@/common/scene/PanelControl'
import { clock } from '@/engine/clock'
import { HttpRequest } from '@/engine/HttpRequest'
import { PageGlobals } from '@/globals/PageGlobals'
import { UI_ViewTapCommunity } from '@/guicode/viewuicode/game_tap_community'
import { hint } from '@/modules/hint/hint'
import { PlatformSdkControl } from '@/modules/platform_sdk/PlatformSdkControl'
import { go } from '@/modules/utils/go'
import { single } from '@/utils/single'
import { channelScenes } from './scenes'

/** Among the share pictures. Whoever runs the game changes it at any time. */
const PICTURE = 'share/taptapshow.png'

/** Invites the player to the game's community, whose address the web service knows. */
export class TapCommunityControl extends PanelControl<UI_ViewTapCommunity> {
  static readonly getInstance = single(
    () => new TapCommunityControl(UI_ViewTapCommunity, channelScenes.community),
  )

  private readonly request = new HttpRequest()
  private m_url = ''

  override initOnceWhenOnShow(): void {
    this.request.on('complete', this, this.takeAddress)
    this.view.m_btn_confrim.onClick(this, () => {
      if (this.m_url) PlatformSdkControl.getInstance().__jumpToURL(this.m_url)
      else hint('community_unreachable')
    })
  }

  override updateOnShow(): void {
    const endpoint = PageGlobals.getTapJumpUrl()
    this.view.m_loader_tap.url = `${PICTURE}?${clock.date()}`
    if (endpoint) this.request.send(endpoint, null, 'get', 'text')
  }

  override updateOnHide(): void {
    go.nextPopUp()
  }

  /** The host opens whatever it is given, so nothing but a secure web address will do. */
  private takeAddress(body: unknown): void {
    const address = String(body).trim()
    if (/^https:\/\/\S+$/.test(address)) this.m_url = address
  }
}
