import { PanelControl } from '@/common/scene/PanelControl'
import { UI_ViewLinkApp } from '@/guicode/viewuicode/game_ad_link_app'
import { BannerAdControl } from '@/modules/Advert/BannerAdControl'
import { PlatformSdkControl } from '@/modules/platform_sdk/PlatformSdkControl'
import { go } from '@/modules/utils/go'
import { pageRect } from '@/uikit/pageRect'
import { single } from '@/utils/single'
import { linkAppScenes } from './scenes'

/** Keeps a place on the screen free, and lets the host lay its banner there. */
export class LinkAppControl extends PanelControl<UI_ViewLinkApp> {
  static readonly getInstance = single(() => new LinkAppControl(UI_ViewLinkApp, linkAppScenes.main))

  private readonly banner = BannerAdControl.getInstance()

  override initOnceWhenOnShow(): void {
    this.view.m_btn_close.onClick(this, this.close)
  }

  override updateOnShow(): void {
    const { m_baseImg: spot } = this.view
    const { x, y } = pageRect(spot)
    PlatformSdkControl.getInstance().resetLinkAppAdPosition({
      adPoint: { x, y },
      width: spot.width,
      height: spot.height,
    })
    this.hear(this.banner, 'event_state_change', (isEnabled: boolean) => isEnabled || this.close())
    this.banner.showBannerAd()
  }

  override updateOnHide(): void {
    this.banner.hideBannerAd()
  }

  private close(): void {
    this.hideScene()
    go.nextPopUp()
  }
}
