/*
 * Trades items for other items within limits on level and count, both for the lasting exchanges
 * and for those of activities. Each request finds and checks its own row, then both use `trade`,
 * which works on the tallies it is handed: the role's own or those kept for an activity's run. The
 * counts are told again after a trade, and for the role's own exchanges on a new day as well.
 */
import { MOST_EXCHANGES_AT_ONCE } from '@/modules/mall/exchangeRules'
import { commonexchangeactivity } from '@/modules/protocol/commonexchangeactivity'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { login } from '@/modules/protocol/login'
import { mall } from '@/modules/protocol/mall'
import { Refusal } from '@/modules/protocol/Refusal'
import { ActivityExchangeTableData } from '@/staticdata/activities'
import { ExchangeGroupTableData, ExchangeTableData } from '@/staticdata/events'
import { answering } from '../answering'
import { attribute } from '../attributes'
import { give, hasRoomFor, take } from '../bag'
import { did } from '../deeds'
import { times } from '../drops'
import { running, runsOf } from '../events/runs'
import { tokenWinsLeft } from '../events/tokenWins'
import { askFeatures, type Feature } from '../features'
import { kept } from '../kept'
import { isOnline, type Role, tell } from '../roles'
import { keptPerRun, runningActivity } from '../schedule'
import { rowOf, rowsOf } from '../tables'
import { allows, counted, current, type Tally } from '../tally'
import { mapOf } from '../wire'

declare module '../features' {
  interface Feature {
    /** True forbids an exchange of the feature's own, for reasons that its row doesn't hold. */
    refusesExchange?: (role: Role, row: ExchangeTableData) => boolean
  }
}

/**
 * By exchange id; an exchange that was never made has no entry.
 */
type Tallies = Record<number, Tally>

const own = kept('exchanges', (): Tallies => ({}))
const ofActivity = keptPerRun('activityExchanges', (): Tallies => ({}))

const messages = [
  ...answering(mall, {
    __cs__p_role_onexchange({ exchangeID, exchangeNum, groupID }, { role }) {
      const row = rowOf(ExchangeTableData, exchangeID)
      // The exchange must belong to the group that the client names; an unknown group lists
      // nothing.
      const isListed = rowOf(ExchangeGroupTableData, groupID)?.exchangeIDs.includes(exchangeID)
      if (!row || !isListed) return { errorcode: Refusal.invalid, exchangeID }
      // One feature's objection is enough, and it comes before anything is taken or counted.
      if (askFeatures('refusesExchange', role, row).includes(true))
        return { errorcode: Refusal.locked, exchangeID }
      const outcome = trade(role, own(role), exchangeID, row, exchangeNum)
      // Told even when `trade` refused, so the client sees the counts that the refusal went by.
      tellCounts(role)
      return outcome
    },
  }),
  ...answering(commonexchangeactivity, {
    __cs__p_activity_getexchangedata: ({ activityID }, { role }) => activityCounts(role, activityID),
    __cs__p_activity_onexchange({ activityID, exchangeID, exchangeNum }, { role }) {
      // Both ids must match, so an exchange can't be made through another activity.
      const row = rowsOf(ActivityExchangeTableData).find(
        each => each.activityID === activityID && each.exchangeID === exchangeID,
      )
      if (!row) return { errorcode: Refusal.invalid, activityID }
      if (!runningActivity(role, activityID)) return { errorcode: Refusal.closed, activityID }
      const outcome = trade(role, ofActivity(role, activityID), exchangeID, row, exchangeNum)
      tellActivityCounts(role, activityID)
      return { ...outcome, activityID }
    },
  }),
]

export const feature: Feature = {
  messages,
  roleData: role => ({ exchange: countsOf(own(role)) }),
  newDay: tellCounts,
  newSeason(role) {
    // The whole tally goes, with its day and week counts, because `trade` measures the season's
    // limit against the running total.
    for (const { id, condSeasonNum } of rowsOf(ExchangeTableData)) if (condSeasonNum) delete own(role)[id]
  },
  matchSettled(role) {
    // Nothing kept changes here, it only refreshes what a connected client shows, so others are
    // passed over.
    if (!isOnline(role)) return
    for (const { id, declared } of runsOf(role))
      if (declared.perWin && declared.goods) tellActivityCounts(role, id)
  },
}

function trade(
  role: Role,
  tallies: Tallies,
  exchangeID: number,
  row: ExchangeTableData | ActivityExchangeTableData,
  count: number,
) {
  // A season's limit takes the place of the total one: 5 a season and 20 in all gives 5, while 0 a
  // season gives 20. Rows of activities may lack the field, hence the test for it.
  const total = ('condSeasonNum' in row && row.condSeasonNum) || row.conditionTotleNum
  const limits = { total, day: row.conditionDayNum, week: row.conditionWeekNum }
  const refusal = (errorcode: number) => ({ errorcode, exchangeID })
  if (attribute(role, Attr.ROLE_ATTR_LEVEL) < row.conditionLevel) return refusal(Refusal.locked)
  if (count > MOST_EXCHANGES_AT_ONCE || !allows(tallies[exchangeID], count, limits))
    return refusal(Refusal.limit)
  const prize = times(row.exchangeItem, count)
  // Room is checked before the cost is taken, so a full bag loses nothing. `take` is the last step
  // that can refuse; after it the trade is counted and given.
  if (!hasRoomFor(role, prize)) return refusal(Refusal.full)
  if (!take(role, times(row.commonCost, count))) return refusal(Refusal.lacking)
  tallies[exchangeID] = counted(tallies[exchangeID], count)
  give(role, prize)
  did(role, 'bought', { exchange: exchangeID, count })
  return { errorcode: 0, exchangeID, prize }
}

function countsOf(tallies: Tallies) {
  // Object keys come back as strings, so the ids are made numbers again.
  const entries = Object.entries(tallies).map(([id, tally]) => {
    const { total: totleNum, day: dayNum, week: weekNum } = current(tally)
    return [Number(id), { exchangeID: Number(id), totleNum, dayNum, weekNum }] as const
  })
  return { groups: mapOf(entries) }
}

/**
 * An activity that isn't running answers with empty counts instead of a refusal, and its tallies
 * aren't asked for. Without a run, `winsLeft` stays undefined.
 */
function activityCounts(role: Role, activityID: number) {
  const run = running(role, activityID)
  return {
    activityID,
    ...countsOf(runningActivity(role, activityID) ? ofActivity(role, activityID) : {}),
    winsLeft: run && tokenWinsLeft(role, run),
  }
}

const tellActivityCounts = (role: Role, activityID: number): void =>
  tell(role, commonexchangeactivity.Activity_GetExchangeData, activityCounts(role, activityID))

function tellCounts(role: Role): void {
  tell(role, login.Role_SynExchangeData, { exchange: countsOf(own(role)) })
}
