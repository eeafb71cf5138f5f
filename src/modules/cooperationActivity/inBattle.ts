import { FightType } from '@/modules/battle/base/fightTypes'
import { coopHudHooks } from '@/modules/battle/battle_pve/figth_ui/coopHudHooks'
import { VOGameMatchControl } from '@/modules/gameMatch/vos/VOGameMatchControl'
import { CooprationActivityRoundTableDataUtils } from '@/modules/utils/pve'
import { coopRowOf, VOCoopActivityControl } from './vos/VOCoopActivityControl'

export function plugIn(): void {
  coopHudHooks.blocks[FightType.cooperationActivity] = {
    rewardPreview(round) {
      const id = VOGameMatchControl.getInstance().getActivityID()
      const isRewarded =
        VOCoopActivityControl.getInstance().countsOf(id).cooperationNum < coopRowOf(id).prizenum
      return isRewarded
        ? CooprationActivityRoundTableDataUtils.getCoopActivityRoundTableData(id, round)?.prizePreview
        : []
    },
  }
}
