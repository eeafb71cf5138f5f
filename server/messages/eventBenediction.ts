/*
 * Runs an event in which sufficiently large purchases earn tokens, and a token buys a random
 * multiple of a fixed reward. Purchases arrive through the deed hook, or through began for orders
 * made before the run started, and both go through earnToken with its daily limit. Asking a god
 * pays the cost, draws a multiple not yet used in this round, and starts a new round after the
 * last one. Each change is followed by a fresh copy of the data for the client.
 */
import { activity } from '@/modules/protocol/activity'
import { Refusal } from '@/modules/protocol/Refusal'
import {
  ActivityBenedictionRechargeTableData,
  ActivityBenedictionTableData,
} from '@/staticdata/activityStages'
import { give, take } from '../bag'
import { dice } from '../dice'
import { onEvents } from '../events/course'
import { roundsOfOrder } from '../events/purchases'
import { answeringIn, keptForRun, type Run, refused, rowsIn } from '../events/runs'
import type { Feature } from '../features'
import { type Role, tell } from '../roles'
import { ordersBefore } from '../till'
import { numberMapOf } from '../wire'

// Recharges bring tokens. For a token a god gives back some diamonds many times over; each god once in a round.

const blessings = keptForRun(
  'event benediction',
  () => ({
    total: 0,
    /** By position: its multiple, once it was asked. */
    round: {} as Record<number, number>,
  }),
  'nothing',
)

const tokensToday = keptForRun(
  'event benediction tokens',
  () => ({ count: 0 }),
  'nothing',
  run => run.day,
)

const costOf = (run: Run) => rowsIn(run, ActivityBenedictionTableData)[0].costItem

/**
 * The second cost entry is also the base of the reward: if it is 100, a multiple of 3 pays back
 * 300.
 */
function rewardOf(run: Run, multiple: number) {
  const { dropType, dropID, dropNum } = costOf(run)[1]
  return { dropType, dropID, dropNum: dropNum * multiple }
}

const dataOf = (role: Role, run: Run) => ({
  activityID: run.id,
  totalNum: blessings(role, run).total,
  dayGetNum: tokensToday(role, run).count,
  benedictionInfo: numberMapOf(blessings(role, run).round, multiple => rewardOf(run, multiple)),
})

const tokenRowOf = (run: Run) => rowsIn(run, ActivityBenedictionRechargeTableData)[0]

/** For one purchase. */
function earnToken(role: Role, run: Run): void {
  const { dayMaxNum, drop } = tokenRowOf(run)
  // The cap counts purchases that earned something today, not items in the drop; further ones are
  // ignored without notice.
  if (tokensToday(role, run).count >= dayMaxNum) return
  tokensToday(role, run).count++
  give(role, drop)
  tell(role, activity.Activity_SyncBenedictionData, dataOf(role, run))
}

onEvents('BENEDICTION', {
  began(role, run) {
    // Orders from before the run are credited one by one, so the daily limit also holds for them.
    const orders = ordersBefore(role, run.begin, tokenRowOf(run).rechargeNum)
    for (let order = 0; order < orders; order++) earnToken(role, run)
  },
})

const messages = answeringIn('BENEDICTION', activity, {
  __cs__p_activity_syncbenedictiondata: (_, role, run) => dataOf(role, run),

  __cs__p_activity_receivebenediction({ pos }, role, run) {
    const state = blessings(role, run)
    const multiples = run.row.paramVec1
    // Positions count from 1, and there are as many as there are multiples.
    if (pos < 1 || pos > multiples.length) return refused(Refusal.invalid)
    if (state.round[pos]) return refused(Refusal.taken)
    if (!take(role, costOf(run))) return refused(Refusal.lacking)
    // Multiples are drawn without repeats and compared by value, so the list must not name one
    // twice. With 2, 3 and 5, after a 3 the next god picks from 2 and 5.
    const left = multiples.filter(multiple => !Object.values(state.round).includes(multiple))
    state.round[pos] = dice.anyOf(left)
    const reward = rewardOf(run, state.round[pos])
    state.total += reward.dropNum
    // The last multiple ends the round. The reward is already computed by now, and the data sent
    // below shows the empty new round.
    if (left.length === 1) state.round = {}
    give(role, [reward])
    tell(role, activity.Activity_SyncBenedictionData, dataOf(role, run))
    return { rewards: [reward], isNextRound: Number(left.length === 1) }
  },
})

export const feature: Feature = {
  messages,
  deed(role, deed) {
    if (deed.name !== 'recharged') return
    for (const run of roundsOfOrder(role, deed, 'BENEDICTION'))
      if (deed.count >= tokenRowOf(run).rechargeNum) earnToken(role, run)
  },
}
