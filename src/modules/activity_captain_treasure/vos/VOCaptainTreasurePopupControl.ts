import { onDemand } from '@/common/subloading/onDemand'
import { perRole } from '@/modules/gamestate/perRole'
import { settingText } from '@/modules/utils/setting'
import { single } from '@/utils/single'

const withPopUp = onDemand(() => import('../panel_captain_popup/CaptainTreasurePopupControl'), {
  isUnasked: true,
})

/** Decides when the player is shown how near a purchase has brought them to the captain's chests. */
export class VOCaptainTreasurePopupControl {
  static readonly getInstance = single(() => new VOCaptainTreasurePopupControl())

  /** 0 while no pop-up is due. */
  private readonly role = perRole(() => ({ popupActivityID: 0 }))

  markDue(activityID: number): void {
    this.role.popupActivityID = activityID
  }

  /** After other purchases it waits until their rewards have been seen. */
  rechargeIsPopupPlay(rechargeID: number): void {
    const listed = settingText('captain_treasure_popup_recharges')
    if (listed.split('-').includes(String(rechargeID))) this.popupPlay()
  }

  popupPlay(): void {
    const { popupActivityID } = this.role
    if (!popupActivityID) return
    this.role.popupActivityID = 0
    withPopUp(({ CaptainTreasurePopupControl }) =>
      CaptainTreasurePopupControl.getInstance().play(popupActivityID),
    )
  }
}
