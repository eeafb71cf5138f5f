import { PanelControl } from '@/common/scene/PanelControl'
import { UI_ViewWechatOfficial } from '@/guicode/viewuicode/game_setting'
import { single } from '@/utils/single'
import { settingScenes } from '../scenes'

/** Tells of the game's official account. Its view says all. */
export class WechatOfficialControl extends PanelControl<UI_ViewWechatOfficial> {
  static readonly getInstance = single(
    () => new WechatOfficialControl(UI_ViewWechatOfficial, settingScenes.official),
  )

  private closed: (() => void) | undefined

  openScene(closed: () => void): void {
    this.closed = closed
    this.scene.showScene()
  }

  override updateOnHide(): void {
    this.closed?.()
    this.closed = undefined
  }
}
