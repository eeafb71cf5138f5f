import { onDemand } from '@/common/subloading/onDemand'
import { TypeMatching } from '@/consts/TypeMatching'
import { FightType } from '@/modules/battle/base/fightTypes'
import { hint } from '@/modules/hint/hint'
import { HomeControl } from '@/modules/home/control/HomeControl'
import { HomePageControl } from '@/modules/homepage/panel_homepage/HomePageControl'
import { prizePlaces } from '@/modules/item_datas/unclaimed'
import { VODropItemControl } from '@/modules/item_datas/VODropItemControl'
import { MeControl } from '@/modules/me_data/MeControl'
import { confirmed, isRefused } from '@/modules/panels/replies'
import { RecieveCooperation } from '@/modules/protocol/cooperation'
import { RecieveRole } from '@/modules/protocol/role'
import { taskHooks } from '@/modules/task/taskHooks'
import { matchHooks } from '../matchHooks'
import { roomHooks } from '../panel_room/roomHooks'
import { VOMatchLimitControl } from '../vos/VOMatchLimitControl'
import { rewardsByCard } from './coopDay'
import { cooperationButton } from './cooperationButton'
import { dueRoundPrizes, isLimitChallengeDue, limitChallengeTasks } from './coopTasks'
import { openCooperation } from './coopWays'
import { cooperateWarned, hasBattles } from './mayCooperate'
import { RewardMultiple } from './RewardMultiple'

const withMopUpReward = onDemand(() => import('../panel_OpenMopUpRewardInfo/OpenMopUpRewardInfoControl'))

export function plugIn(): void {
  const me = MeControl.getInstance()
  HomePageControl.getInstance().addPart('modes', cooperationButton)
  HomeControl.getInstance().on('EVENT_ARRIVED', cooperationButton, openCooperation.whenIdle)
  VOMatchLimitControl.getInstance().cooperationGivePrizeNum = rewardsByCard
  matchHooks.params[TypeMatching.MATCH_TYPE_COOPER] = () => [RewardMultiple.getInstance().value]
  // Its list stands in the place of the first wins, once these are taken.
  taskHooks.withholds.push(task => limitChallengeTasks().includes(task) && !isLimitChallengeDue())
  prizePlaces.push({ prizes: dueRoundPrizes, open: openCooperation })
  const ofRoom = () => [Number(me.voRole.speedup), RewardMultiple.getInstance().value]
  roomHooks.modes[FightType.cooperation] = {
    createParams: ofRoom,
    joinParams: ofRoom,
    isPlayable: hasBattles,
    mayJoin() {
      if (!hasBattles()) hint('share_room_fight_cooperation_number_not_enough')
      return hasBattles()
    },
    warnGuest([, rewards], join) {
      // Who types a number has chosen them on co-op's own page.
      if (rewards) cooperateWarned(join)
      else join()
    },
  }

  RecieveRole.handle({
    __sc__p_role_addcooperationnum: confirmed(openCooperation),
    __sc__p_role_setcooperationextra: confirmed(),
    __sc__p_role_cooperationmopup: confirmed(({ prize }) => {
      const items = VODropItemControl.getInstance().getVOItemArrayByRewardItem(prize)
      withMopUpReward(({ OpenMopUpRewardInfoControl }) =>
        OpenMopUpRewardInfoControl.getInstance().openCompensateReward(items),
      )
    }),
  })
  RecieveCooperation.handle({
    __sc__p_role_setcooperationvip(reply) {
      const { isRecharge, isUse, isNewYearCooprationUse } = reply.data
      isRefused(reply)
      me.setCooperationVipData(isRecharge, isUse, isNewYearCooprationUse)
      me.event('RESORCE_CHANGE')
    },
  })
}
