import { EventType } from '../../src/modules/activitys/EventType'
import { byHand, inTurn, type When } from '../calendar'
import type { EventTask, GameEvent } from '../gameEvent'
import { goals } from '../goals'

export const NEW_YEAR_CASH = 854900
/** The same event for trials. */
export const CASH_TRIAL = 854950
/** One of it is a hundredth of a yuan. */
export const LUCKY_MONEY = 654004

interface CashTask extends Omit<EventTask, 'id'> {
  /** Of a group, one task is listed at a time. */
  readonly group: number
  /** What its packet holds, in hundredths. */
  readonly pays: readonly [least: number, most: number]
}

/** Who does them all has enough for all withdrawals, unless chance is very unkind. */
const kinds: readonly CashTask[] = [
  { ...goals.visit, group: 1, renews: 'daily', finishCount: 1, pays: [50, 80] },
  { ...goals.fightToday, group: 2, renews: 'daily', finishCount: 3, pays: [60, 110] },
  { ...goals.winAny, group: 3, finishCount: 3, pays: [60, 120] },
  { ...goals.winAny, group: 3, finishCount: 10, pays: [150, 300] },
  { ...goals.winAny, group: 3, finishCount: 20, pays: [500, 800] },
  { ...goals.open, group: 4, finishCount: 10, pays: [100, 200] },
]

/** Both events open the same packets. */
export const cashTasksOf = (event: number) =>
  kinds.map((task, at) => ({ ...task, id: event + 1 + at, prizeID: 754101 + at }))

const cashEvent = (id: number, clientType: number, when: When): GameEvent => ({
  id,
  clientType,
  when,
  kind: 'QQ_NEWYEAR_CASH',
  forWhoAsks: true,
  summonerLv: 5,
  // The prize pool in hundredths, and the diamonds that a yuan is paid out as.
  param1: 8_000_000,
  param2: 10,
  rules: [
    ['red-envelope', 'qq_new_year_rule_packets'],
    ['gem-stone', 'qq_new_year_rule_withdraw'],
  ],
  tasks: cashTasksOf(id).map(({ group: _, pays: __, ...task }) => task),
})

export default [
  cashEvent(NEW_YEAR_CASH, EventType.newYearCash, inTurn('area7')),
  cashEvent(CASH_TRIAL, EventType.cashTrial, byHand),
]
