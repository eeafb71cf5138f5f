/*
 * Plugs the co-op event's answers into the battle HUD: whether a reward is still to be had, and
 * which prizes a round previews. Both look the event up by the current match's activity ID
 * whenever they are asked, so nothing is kept here.
 */
import { FightType } from '@/modules/battle/base/fightTypes'
import { coopHudHooks } from '@/modules/battle/battle_pve/figth_ui/coopHudHooks'
import { VOGameMatchControl } from '@/modules/gameMatch/vos/VOGameMatchControl'
import { CooprationActivityRoundTableDataUtils } from '@/modules/utils/pve'
import { coopRowOf, VOCoopActivityControl } from './vos/VOCoopActivityControl'

export function plugIn(): void {
  coopHudHooks.blocks[FightType.cooperationActivity] = {
    isRewarded() {
      const id = VOGameMatchControl.getInstance().getActivityID()
      // With a prizenum of 3, counts of 0 to 2 still bring a reward; 3 does not.
      return VOCoopActivityControl.getInstance().countsOf(id).cooperationNum < coopRowOf(id).prizenum
    },
    rewardPreview(round, isRewarded) {
      const id = VOGameMatchControl.getInstance().getActivityID()
      return isRewarded
        ? CooprationActivityRoundTableDataUtils.getCoopActivityRoundTableData(id, round)?.prizePreview
        : []
    },
  }
}
