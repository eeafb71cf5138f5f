/*
 * Gives a role a prize for every day it signs, either today's or a list of days that may include
 * missed ones. Both requests end in `sign`, which makes all its checks before it records the days,
 * gives the prizes and tells the client. A recharge sets `isBought` in the same kept record; that
 * opens a locked track and, where the track says so, makes missed days free.
 */
import { activity } from '@/modules/protocol/activity'
import { Refusal } from '@/modules/protocol/Refusal'
import { ActivitySignInPrizeTableData, ActivitySignInTableData } from '@/staticdata/activityStages'
import { give, take } from '../bag'
import { did } from '../deeds'
import { summed, times } from '../drops'
import { onEvents } from '../events/course'
import { answeringIn, keptForRun, type Run, refused, rowsIn, runsOf } from '../events/runs'
import type { Feature } from '../features'
import { reachedBy } from '../prizes'
import { type Role, tell } from '../roles'
import { rowsOf } from '../tables'
import { now } from '../time'
import { mapOf } from '../wire'

// A prize for each day. Missed days can be made up for a price; a track with a product is locked until that is bought.

const signed = keptForRun('event sign-in', () => ({ days: [] as number[], isBought: false }), 'by its kind')

const trackOf = (run: Run) => rowsIn(run, ActivitySignInTableData).at(0)

const dataOf = (role: Role, run: Run) => ({
  activityID: run.id,
  isRecharge: Number(signed(role, run).isBought),
  signInData: mapOf(signed(role, run).days.map(day => [day, { isReceive: 1 }])),
})

function sign(role: Role, run: Run, days: readonly number[]) {
  const state = signed(role, run)
  const track = trackOf(run)
  const rows = rowsIn(run, ActivitySignInPrizeTableData).filter(row => days.includes(row.day))
  // The rows are found by their day, so an unknown or repeated day makes the lengths differ: [3,
  // 3] finds one row for two days and is refused. The steps below can rely on distinct days.
  if (!days.length || rows.length !== days.length) return refused(Refusal.invalid)
  if (track?.rechargeID && !state.isBought) return refused(Refusal.locked)
  if (days.some(day => day > run.day)) return refused(Refusal.notReached)
  if (days.some(day => state.days.includes(day))) return refused(Refusal.taken)
  // Today is not a missed day: on day 5, the days 3, 4 and 5 cost the track's price twice.
  const missed = track?.freeByRecharge && state.isBought ? 0 : days.filter(day => day < run.day).length
  // Payment comes last of the checks, so that no refusal can follow once the price is taken.
  if (missed && !take(role, times(track?.cost ?? [], missed))) return refused(Refusal.lacking)
  const rewards = summed(rows.flatMap(({ prize }) => prize))
  state.days.push(...days)
  give(role, rewards)
  // Making up past days alone doesn't count as signing in.
  if (days.includes(run.day)) did(role, 'signedIn')
  tell(role, activity.Activity_SyncSignInData, dataOf(role, run))
  return { rewards }
}

/** Only in rounds that had begun when it was ordered. */
const unlockedBy = (role: Role, rechargeID: number, ordered = now()): Run[] =>
  runsOf(role, 'SIGNIN').filter(
    run => run.begin <= ordered && trackOf(run)?.rechargeID === rechargeID && !signed(role, run).isBought,
  )

const messages = answeringIn('SIGNIN', activity, {
  __cs__p_activity_syncsignindata: (_, role, run) => dataOf(role, run),
  __cs__p_activity_receivesigninprize: (_, role, run) => sign(role, run, [run.day]),
  __cs__p_activity_replenishreceivesigninprize: ({ days }, role, run) => sign(role, run, days),
})

/** Whoever has bought a track may still take each of its days for nothing. */
onEvents('SIGNIN', {
  reached(role, run) {
    const { days, isBought } = signed(role, run)
    const rows = rowsIn(run, ActivitySignInPrizeTableData)
    const goals = rows.map(({ day, prize }) => ({ need: day, prize }))
    // With the free track bought, everything up to today is within reach: on day 5 that is days 1
    // to 5, less those signed. Otherwise the reach is 0 and unsigned days are left alone.
    return reachedBy(isBought && trackOf(run)?.freeByRecharge ? run.day : 0, goals, days)
  },
})

export const feature: Feature = {
  messages,
  deed(role, deed) {
    if (deed.name !== 'recharged') return
    for (const run of unlockedBy(role, deed.recharge, deed.ordered)) {
      signed(role, run).isBought = true
      tell(role, activity.Activity_SyncSignInData, dataOf(role, run))
    }
  },
  // Speaks up only for products that some sign-in track names. It forbids buying several at once,
  // and buying when there is no round left to unlock, for example because the track is bought
  // already.
  refusesRecharge: (role, { id }, count, ordered) =>
    rowsOf(ActivitySignInTableData).some(track => track.rechargeID === id) &&
    (count > 1 || !unlockedBy(role, id, ordered).length),
}
