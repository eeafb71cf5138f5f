import { FightType } from '@/modules/battle/base/fightTypes'
import { cooperation } from '@/modules/protocol/cooperation'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { Refusal } from '@/modules/protocol/Refusal'
import { role as roleMessages } from '@/modules/protocol/role'
import { FightBuyCooperationTableData } from '@/staticdata/matches'
import { goals } from '../../content/goals'
import { MOP_UP_TICKET } from '../../content/goods/cooperation'
import { item } from '../../content/rows'
import { settings } from '../../content/settings'
import type { TaskRule } from '../../content/tasks'
import { answering, DONE } from '../answering'
import { attribute } from '../attributes'
import { give, take } from '../bag'
import {
  battlesLeft,
  bestWave,
  canDouble,
  coopToday,
  coopVip,
  coopWeek,
  isDayOver,
  rewardsLeft,
  roundRow,
} from '../cooperation'
import { did } from '../deeds'
import { roll } from '../drops'
import type { Feature } from '../features'
import { tellInformation } from '../information'
import { openMatchOf } from '../matches/Match'
import { holdsWeekCard } from '../monthCards'
import { type Role, tell } from '../roles'
import { rowsOf } from '../tables'
import { mapOf } from '../wire'

function refusalOfDoubling(role: Role): number {
  if (!holdsWeekCard(role)) return Refusal.locked
  return canDouble(role) ? 0 : Refusal.limit
}

const ofTheDay = answering(roleMessages, {
  __cs__p_role_addcooperationnum(_, { role }) {
    const today = coopToday(role)
    if (battlesLeft(role) || isDayOver(role)) return { errorcode: Refusal.notAllowed }
    const { cost } = rowsOf(FightBuyCooperationTableData).findLast(({ id }) => id <= today.bought + 1)!
    if (!take(role, cost)) return { errorcode: Refusal.lacking }
    today.bought++
    tellInformation(role)
    return DONE
  },

  __cs__p_role_setcooperationextra({ cooperationExtra }, { role }) {
    const today = coopToday(role)
    const errorcode = cooperationExtra ? refusalOfDoubling(role) : 0
    if (!errorcode) today.isDoubling = cooperationExtra
    tellInformation(role)
    return { errorcode, cooperationExtra: today.isDoubling }
  },

  /** One battle's reward for today's best round, whichever the client names. */
  __cs__p_role_cooperationmopup({ costType }, { role }) {
    const today = coopToday(role)
    if (today.bestWave < Number(settings.cooperation_today_max_round.value))
      return { errorcode: Refusal.notReached }
    if (openMatchOf(role)) return { errorcode: Refusal.busy }
    if (!rewardsLeft(role) || !battlesLeft(role)) return { errorcode: Refusal.limit }
    const row = roundRow(today.bestWave)!
    if (!take(role, costType === 2 ? row.sweepCost2 : row.sweepCost1)) return { errorcode: Refusal.lacking }
    today.used++
    today.played++
    today.rewards++
    const prize = roll(row.sweepPrize)
    give(role, prize)
    // The battle is gone, and with it the way to finish a task.
    did(role, 'fought', { fightType: FightType.cooperation })
    tellInformation(role)
    return { ...DONE, prize }
  },
})

/** One switch for the usual battles and those of the event. */
function vipDataOf(role: Role) {
  const data = coopVip(role)
  return { ...data, isNewYearCooprationUse: data.isUse }
}

const ofThePrivilege = answering(cooperation, {
  __cs__p_role_setcooperationvip({ isUse }, { role }) {
    const data = coopVip(role)
    data.isUse = isUse && data.isRecharge
    return { errorcode: data.isRecharge ? 0 : Refusal.locked, data: vipDataOf(role) }
  },
})

const isForCoop = ({ counts }: TaskRule): boolean =>
  counts === goals.cooperate.counts || counts === goals.wave.counts

const roundsOf = (role: Role) => ({
  typeData: mapOf([
    [FightType.cooperation, { maxRound: bestWave(role).wave, todayMaxRound: coopToday(role).bestWave }],
  ]),
})

export const feature: Feature = {
  messages: [...ofTheDay, ...ofThePrivilege],
  roleData: role => ({ cooperationVipData: vipDataOf(role) }),
  information(role) {
    const today = coopToday(role)
    return {
      fightData: roundsOf(role),
      cooperationDayLeftNum: battlesLeft(role),
      cooperationDayGiveNum: settings.match_cooperation_day_give_num.value,
      cooperationDayBuyNum: today.bought,
      cooperationDayNum: today.played,
      cooperationDayRewardNum: today.rewards,
      cooperationExtra: today.isDoubling && !refusalOfDoubling(role),
      weekCardAddCooperationExtraNum: today.doubled,
    }
  },
  profile: role => ({
    cooperationvip: Number(coopVip(role).isRecharge),
    fightData: roundsOf(role),
  }),
  newDay: tellInformation,
  deed(role, deed) {
    if (deed.name === 'reachedWave' && deed.fightType === FightType.cooperation) {
      bestWave(role).wave = Math.max(bestWave(role).wave, deed.count)
      for (const period of [coopToday(role), coopWeek(role)])
        period.bestWave = Math.max(period.bestWave, deed.count)
    }
    if (deed.name === 'recharged' && deed.recharge === settings.coop_recharge_config_id.value) {
      Object.assign(coopVip(role), { isRecharge: true, isUse: true })
      tell(role, cooperation.Role_SetCooperationVip, { data: vipDataOf(role) })
    }
  },
  // A video that swaps a task must not bring one that costs diamonds.
  leavesNoTask: (role, task) => isForCoop(task) && (!battlesLeft(role) || isDayOver(role)),
  veteran(role) {
    bestWave(role).wave = settings.cooperation_vip_limit_maxround.value
    give(role, [item(MOP_UP_TICKET, 3)])
  },
  /** The strong ones come some thirty waves far. */
  resident(role, dice) {
    bestWave(role).wave =
      dice.between(5, 9) + Math.round(0.4 * Math.sqrt(attribute(role, Attr.ROLE_ATTR_SCORE)))
  },
}
