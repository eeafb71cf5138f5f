import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { Refusal } from '@/modules/protocol/Refusal'
import { ActivityTableData } from '@/staticdata/activities'
import { allActivities } from '../../content/allEvents'
import type { Activity, Kind } from '../../content/gameEvent'
import type { TableClass } from '../../content/rows'
import { type Answering, type Answers, answering, type Messages } from '../answering'
import { attribute } from '../attributes'
import { heldOrMade, kept, type Owes, stillHolds } from '../kept'
import { isInLateMatch, openMatchOf, seatOf } from '../matches/Match'
import type { Player } from '../player'
import type { Role } from '../roles'
import { rowOf, rowsOf } from '../tables'
import { asAt, dayOf, now } from '../time'
import { type Round, roundOfPart } from './calendar'
import { askedFor, joined } from './joined'

/** A round of one activity, as rules need it. */
export interface Run extends Round {
  readonly id: number
  readonly row: ActivityTableData
  readonly declared: Activity
  /** Today, counted from 1. */
  readonly day: number
}

const byId = new Map(allActivities.map(activity => [activity.id, activity]))

export const isDeclared = (id: number): boolean => byId.has(id)

export const runOf = (id: number, { begin, end }: Round): Run => ({
  id,
  begin,
  end,
  row: rowOf(ActivityTableData, id)!,
  declared: byId.get(id)!,
  day: dayOf(Math.min(now(), end - 1)) - dayOf(begin) + 1,
})

/** Tables spell it in three ways. */
type OfActivity =
  { readonly activityID: number } | { readonly activityId: number } | { readonly activityid: number }

const activityOf = (row: OfActivity): number =>
  'activityID' in row ? row.activityID : 'activityId' in row ? row.activityId : row.activityid

/** The rows that a table has for the activity of a run. */
export const rowsIn = <Row extends object>(
  { id }: Pick<Run, 'id'>,
  table: TableClass & (new () => Row & OfActivity),
): Row[] => rowsOf(table).filter(row => activityOf(row) === id)

/** What a match for an event keeps: its round, and when it was made. */
export interface FoughtIn extends Round {
  readonly activityID: number
  readonly made: number
}

/** As the round was on the day when the match was made. */
export const runOfMatch = (fought: FoughtIn): Run => ({
  ...runOf(fought.activityID, fought),
  day: dayOf(fought.made) - dayOf(fought.begin) + 1,
})

/**
 * For a role in battle, the round that it is for and its day last until that has ended, and so do all that have ended
 * meanwhile.
 */
export function foughtRun(role: Role, id: number): Run | undefined {
  const match = openMatchOf(role)
  const fought = match && (seatOf(match, role).note as Partial<FoughtIn> | undefined)
  // Battles of earlier versions don't know when their round ends: it would end at once.
  if (fought?.activityID === id && fought.end) return runOfMatch(fought as FoughtIn)
  const round = joined(role)[id]
  return round && round.end <= now() && isInLateMatch(role) ? runOf(id, round) : undefined
}

/** The activity, if it runs and the role is far enough for it. */
export function running(role: Role, id: number): Run | undefined {
  const fought = foughtRun(role, id)
  if (fought) return fought
  const activity = byId.get(id)
  const round = activity && roundOfPart(role, activity)
  if (!round || now() < round.begin) return undefined
  if (activity.event.forWhoAsks && askedFor(role)[id] !== round.begin) return undefined
  const run = runOf(id, round)
  const isFarEnough =
    attribute(role, Attr.ROLE_ATTR_LEVEL) >= run.row.summonerLv &&
    attribute(role, Attr.ROLE_ATTR_MAX_SCORE) >= run.row.condMaxScore
  return isFarEnough ? run : undefined
}

/** All that run for a role; or those of one kind. */
export const runsOf = (role: Role, kind?: Kind): Run[] =>
  allActivities.flatMap(activity => ((!kind || activity.kind === kind) && running(role, activity.id)) || [])

/** All for which a battle counts that has just ended: also those that were over before it was. */
export function runsDuring(role: Role, begun = now(), kind?: Kind): Run[] {
  const runs = runsOf(role, kind)
  const before = asAt(Math.min(begun, now()), () => runsOf(role, kind))
  return [...runs, ...before.filter(({ id }) => !runs.some(run => run.id === id))]
}

/**
 * Like `kept`, for each activity by itself, and made anew for each of its rounds; with `partOf` also whenever that gives
 * another number, such as the round's day. `owes` says who gives what a player hasn't claimed when the round is over: the
 * `ended` of its kind, or nobody, since nothing waits in it.
 */
export function keptForRun<T>(
  name: string,
  make: (run: Run) => T,
  _owes: NoInfer<Owes<T, 'by its kind' | 'it lasts'>>,
  partOf: (run: Run) => number = () => 0,
) {
  const all = kept(name, (): Record<number, { period: string; data: T }> => ({}))
  return (role: Role, run: Run): T => {
    const period = `${run.begin} ${partOf(run)}`
    const held = all(role)[run.id]
    const data = heldOrMade(stillHolds(held?.period, period) ? held.data : undefined, () => make(run))
    if (held?.data !== data) all(role)[run.id] = { period, data }
    return data
  }
}

/** A refusal under each name that the events' replies have for it. */
export const refused = (code: number) => ({ errorcode: code, errCode: code, errorCode: code, error: code })

type InRun<Answer> = Answer extends (asked: infer Asked, player: Player) => infer Reply
  ? (asked: Asked, role: Role, run: Run) => Reply | ReturnType<typeof refused>
  : never

/** Like `answering`, for requests that name an activity: it must run and be of this kind. Each reply names it too. */
export function answeringIn<M extends Messages>(
  kind: Kind,
  messages: M,
  answers: NoInfer<{ [Name in keyof Answers<M>]: InRun<Answers<M>[Name]> }>,
): Answering[] {
  return answering(messages, answers as unknown as Answers<M>).map(({ message, answer }) => ({
    message,
    answer(asked: { activityID: number }, { role }) {
      const run = running(role, asked.activityID)
      const inRun = answer as unknown as (asked: object, role: Role, run: Run) => object
      const reply = run?.declared.kind === kind ? inRun(asked, role, run) : refused(Refusal.closed)
      return { activityID: asked.activityID, ...reply }
    },
  }))
}
