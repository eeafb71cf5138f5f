import { ServerTimeControl } from '@/common/time/ServerTimeControl'
import { serverSeconds } from '@/common/time/serverClock'
import { UI_ViewMythicPlusChangeKeyTip } from '@/guicode/viewuicode/game_mythic_plus'
import { ClientSlot } from '@/modules/utils/ClientSlot'
import { game } from '@/modules/utils/game'
import { single } from '@/utils/single'
import { MythicPanel } from '../MythicPanel'
import { mythicScenes } from '../scenes'

/** Asks once more before the key is changed. */
export class MythicPlusChangeKeyTipControl extends MythicPanel<UI_ViewMythicPlusChangeKeyTip> {
  static readonly getInstance = single(
    () => new MythicPlusChangeKeyTipControl(UI_ViewMythicPlusChangeKeyTip, mythicScenes.changeKeyTip),
  )

  private handler = (): void => {}

  /** Goes on at once for whoever has asked to be spared today. */
  openScene(handler: () => void): void {
    const spared = game.clientData(ClientSlot.dungeonKeyTrusted)
    this.handler = handler
    if (spared && !ServerTimeControl.getInstance().getPassDaysByZero(spared)) handler()
    else this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    const { view } = this
    view.m_btn_cancel.onClick(this, this.hideScene)
    view.m_btn_ensure.onClick(this, () => {
      const now = Math.floor(serverSeconds())
      if (view.m_checkbox.selected) game.setClientData(ClientSlot.dungeonKeyTrusted, now)
      this.hideScene()
      this.handler()
    })
  }

  override updateOnShow(): void {
    super.updateOnShow()
    this.view.m_checkbox.selected = false
  }
}
