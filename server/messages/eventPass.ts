import { activity } from '@/modules/protocol/activity'
import { Refusal } from '@/modules/protocol/Refusal'
import {
  ActivityBattlePassLevelRewardTableData,
  ActivityBattlePassLevelTableData,
  ActivityBattlePassRaffleCostInfoTableData,
  ActivityBattlePassRaffleInfoTableData,
  ActivityBattlePassTaskInfoTableData,
} from '@/staticdata/activityMatches'
import { allActivities } from '../../content/allEvents'
import { give, take } from '../bag'
import { did } from '../deeds'
import { dice } from '../dice'
import { onEvents } from '../events/course'
import { joined } from '../events/joined'
import { answeringIn, keptForRun, type Run, refused, rowsIn, runOf } from '../events/runs'
import { selling } from '../events/selling'
import type { Feature } from '../features'
import { paid, paidAll } from '../prizes'
import { type Role, tell } from '../roles'
import { rowsOf } from '../tables'
import { mapOf } from '../wire'

// A pass: tasks and diamonds raise it, each level has a free and an advanced reward, and tickets draw from a ring.

const passes = keptForRun(
  'event pass',
  () => ({
    exp: 0,
    isBought: false,
    /** Reward ids. */
    taken: [] as number[],
    round: 1,
    /** Slots of this round, from 1, in the order in which they were won. */
    won: [] as number[],
  }),
  'by its kind',
)

const ringOf = (run: Run, round: number) =>
  rowsIn(run, ActivityBattlePassRaffleInfoTableData).find(row => row.round === round)

const taskRowOf = (taskID: number) =>
  rowsOf(ActivityBattlePassTaskInfoTableData).find(row => row.taskID === taskID)

/** Also while its end is being settled: what the mail takes from its tasks still raises the pass. */
function joinedRun(role: Role, id: number): Run | undefined {
  const round = joined(role)[id]
  return round && runOf(id, round)
}

function dataOf(role: Role, run: Run) {
  const { exp, isBought, taken, round, won } = passes(role, run)
  return {
    activityID: run.id,
    nExp: exp,
    isRecharge: Number(isBought),
    levelRewardInfo: mapOf(taken.map(id => [id, { isReceive: 1 }])),
    raffleNum: won.length,
    raffleRound: round,
    lastRaffleReward: won.at(-1),
    raffleInfo: mapOf(won.map(slot => [slot, { isReceive: true }])),
  }
}

const tellPass = (role: Role, run: Run): void =>
  tell(role, activity.Activity_BattlePassSyncData, dataOf(role, run))

function reached(role: Role, run: Run) {
  const { exp, isBought, taken } = passes(role, run)
  const prizes = rowsIn(run, ActivityBattlePassLevelRewardTableData)
    .filter(row => row.needExp <= exp && (isBought || !row.needRecharge))
    .map(({ rewardID, prize }) => ({ key: rewardID, prize }))
  return { prizes, taken }
}

function nextLevel(run: Run, exp: number) {
  let needed = 0
  return rowsIn(run, ActivityBattlePassLevelTableData).find(({ maxExp }) => {
    needed += maxExp
    return exp < needed
  })
}

onEvents('BATTLEPASS', { reached })

const messages = answeringIn('BATTLEPASS', activity, {
  __cs__p_activity_battlepasssyncdata: (_, role, run) => dataOf(role, run),

  __cs__p_activity_battlepasslevelup(_, role, run) {
    const level = nextLevel(run, passes(role, run).exp)
    if (!level) return refused(Refusal.limit)
    if (!take(role, level.upCost)) return refused(Refusal.lacking)
    passes(role, run).exp += level.maxExp
    tellPass(role, run)
    return {}
  },

  __cs__p_activity_battlepassreceivelevelreward({ rewardID, isAll }, role, run) {
    const told = () => tellPass(role, run)
    return isAll ? paidAll(role, [reached(role, run)], told) : paid(role, reached(role, run), rewardID, told)
  },

  __cs__p_activity_battlepassraffle({ isSkip }, role, run) {
    const { round, won } = passes(role, run)
    const ring = ringOf(run, round)
    if (!ring) return refused(Refusal.limit)
    const left = ring.raffleInfo
      .map(({ text }, at) => ({ slot: at + 1, weight: Number(text) }))
      .filter(({ slot }) => !won.includes(slot))
    const cost = rowsIn(run, ActivityBattlePassRaffleCostInfoTableData).findLast(
      row => row.round === round && row.time <= won.length + 1,
    )
    if (!left.length || !cost) return refused(Refusal.limit)
    if (!take(role, cost.costItem)) return refused(Refusal.lacking)
    const { slot } = dice.byWeight(left)
    const rewards = [ring.prize[slot - 1]]
    won.push(slot)
    give(role, rewards)
    did(role, 'drew', { pool: run.id })
    tellPass(role, run)
    return { isSkip, prizeID: slot, rewards }
  },

  __cs__p_activity_battlepassrafflereset(_, role, run) {
    const pass = passes(role, run)
    const ring = ringOf(run, pass.round)
    if (!ring || !ringOf(run, pass.round + 1)) return refused(Refusal.limit)
    if (!ring.type.every(slot => pass.won.includes(slot))) return refused(Refusal.notReached)
    if (!take(role, ring.resetCostItem)) return refused(Refusal.lacking)
    Object.assign(pass, { round: pass.round + 1, won: [] })
    tellPass(role, run)
    return {}
  },
})

const sale = selling({
  offers: () =>
    allActivities.flatMap(({ id, kind, param1 = 0 }) =>
      kind === 'BATTLEPASS' ? { activityID: id, rechargeID: param1 } : [],
    ),
  isOnSale: (role, run) => !passes(role, run).isBought,
  bought(role, run) {
    passes(role, run).isBought = true
    tellPass(role, run)
  },
})

export const feature: Feature = {
  messages,
  deed(role, deed) {
    sale.deed(role, deed)
    const task = deed.name === 'tookTask' && taskRowOf(deed.task)
    const run = task && joinedRun(role, task.activityID)
    if (!run) return
    passes(role, run).exp += task.taskExp
    tellPass(role, run)
  },
  withholdsPrize(role, { id }) {
    const row = taskRowOf(id)
    const run = row && joinedRun(role, row.activityID)
    return !!row?.needRecharge && !(run && passes(role, run).isBought)
  },
  refusesRecharge: sale.refusesRecharge,
}
