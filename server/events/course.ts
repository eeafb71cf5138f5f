import { activity as messages } from '@/modules/protocol/activity'
import { allActivities, allEvents } from '../../content/allEvents'
import { places } from '../../content/calendar'
import type { GameEvent, Kind } from '../../content/gameEvent'
import { type WordKey, words } from '../../content/words'
import { onEvening } from '../kept'
import { mailAll, type Reached } from '../prizes'
import { isOnline, type Role, tell, worldOf } from '../roles'
import { tellTasks } from '../tasks'
import { after, asAt, dayOf, logged, now, startOf } from '../time'
import { mapOf } from '../wire'
import { arranged, type Round, rivalsAt, roundOf, roundOfPart } from './calendar'
import { askedFor, joined } from './joined'
import { type FoughtIn, foughtRun, type Run, running, runOf, runOfMatch } from './runs'

// Events begin and end for each role: its client is told, and the rules of their kinds hear of it.

interface KindRules {
  began?(role: Role, run: Run): void
  /** What the role can claim. Whatever it leaves there is mailed when the round is over; or each day, if it is `daily`. */
  reached?(role: Role, run: Run): Reached<any>
  /** The same for what can be claimed only today. */
  reachedToday?(role: Role, run: Run): Reached<any>
  /** The round is over, and its lists are mailed. */
  ended?(role: Role, run: Run): void
}

const rules: (KindRules & { kind?: Kind })[] = []

/** Rules for all activities of a kind; without one, for all activities. */
export const onEvents = (kind: Kind | undefined, more: KindRules): void => void rules.push({ kind, ...more })

const rulesFor = ({ declared }: Run) => rules.filter(({ kind }) => !kind || kind === declared.kind)

/** By activity: the round of which its client knows. */
const told = new WeakMap<Role, Map<number, Round | undefined>>()

const isSame = (a?: Round, b?: Round): boolean => a?.begin === b?.begin && a?.end === b?.end

/** One that has not begun is known only if its row announces it. */
function knownRound(role: Role, activity: (typeof allActivities)[number]): Round | undefined {
  const round = foughtRun(role, activity.id) ?? roundOfPart(role, activity)
  return round && (round.begin <= now() || activity.event.preview || activity.onDays) ? round : undefined
}

const recordOf = (activityID: number, round?: Round) => ({
  activityID,
  isRuning: !!round && round.begin <= now(),
  beginTime: round?.begin,
  endTime: round?.end,
})

export function tellAllEvents(role: Role): void {
  const rounds = new Map(allActivities.map(activity => [activity.id, knownRound(role, activity)]))
  told.set(role, rounds)
  const records = [...rounds].flatMap(([id, round]) => (round ? [[id, recordOf(id, round)] as const] : []))
  tell(role, messages.Activity_SyncActivityData, { activityData: mapOf(records) })
}

/** Brings a role up to the calendar. For one that is away, that waits until the evening of its last day has been settled. */
export function followEvents(role: Role): void {
  if (!isOnline(role)) return
  followRounds(role)
  tellTasks(role)
}

/** The same before a new day's tasks are known. Gives whether a round has begun or ended. */
export function followRounds(role: Role): boolean {
  let hasChanged = false
  for (const activity of allActivities) {
    if (followRound(role, activity.id)) hasChanged = true
    const known = isOnline(role) ? told.get(role) : undefined
    const round = knownRound(role, activity)
    if (!known || isSame(known.get(activity.id), round)) continue
    known.set(activity.id, round)
    tell(role, messages.Activity_SyncActivityItemData, { data: recordOf(activity.id, round) })
  }
  return hasChanged
}

/** The role's client shows this activity. */
export function askFor(role: Role, id: number): void {
  const activity = allActivities.find(each => each.id === id)
  const round = activity && roundOfPart(role, activity)
  if (!round || askedFor(role)[id] === round.begin) return
  askedFor(role)[id] = round.begin
  followEvents(role)
}

function followRound(role: Role, id: number): boolean {
  const before = joined(role)[id]
  const run = running(role, id)
  if (isSame(before, run)) return false
  if (before) logged(`The end of event ${id}`, () => endRound(role, runOf(id, before)))
  if (run) joined(role)[id] = { begin: run.begin, end: run.end }
  else delete joined(role)[id]
  if (run) for (const { began } of rulesFor(run)) began?.(role, run)
  return true
}

function endRound(role: Role, run: Run): void {
  // One that is ended by hand takes its day along.
  if (now() < run.end) endDay(role, run)
  asAt(Math.min(now(), run.end - 1), () => mailLeft(role, run, ['reached']))
  for (const { ended } of rulesFor(run)) ended?.(role, run)
}

const endDay = (role: Role, run: Run): void =>
  mailLeft(role, run, run.declared.daily ? ['reached', 'reachedToday'] : ['reachedToday'])

onEvening(role => {
  const rounds = joined(role)
  for (const { id } of allActivities) if (rounds[id]) endDay(role, runOf(id, rounds[id]))
})

type Lists = readonly ('reached' | 'reachedToday')[]

/** What the role can claim in a round. */
export const claimable = (role: Role, run: Run, names: Lists = ['reached', 'reachedToday']): Reached<any>[] =>
  rulesFor(run).flatMap(rule => names.flatMap(name => rule[name]?.(role, run) ?? []))

const mailLeft = (role: Role, run: Run, names: Lists): void =>
  mailAll(role, nameOf(run), () => claimable(role, run, names))

/**
 * A battle for an event is over. What should have ended during it ends now, with all that the battle has earned there. Gives
 * the activity's round that runs now, if its player is there to see it: asking would begin it, and forget what waits in the
 * last one.
 */
export function endLate(role: Role, fought: FoughtIn): Run | undefined {
  const evening = startOf(dayOf(fought.made) + 1) - 1
  if (evening < now()) asAt(evening, () => mailLeft(role, runOfMatch(fought), ['reachedToday']))
  const run = running(role, fought.activityID)
  if (run?.begin === fought.begin) return run
  followEvents(role)
  return isOnline(role) ? run : undefined
}

/** What the player knows the event by. Its parts have its name, unless they stand in the hub themselves. */
export function nameOf({ id }: Run): WordKey {
  const activity = allActivities.find(each => each.id === id)!
  const { called } = activity.event
  const captions = [activity, activity.event].map(({ clientType }) => `event_${clientType}` as WordKey)
  return captions.find(key => key in words) ?? called ?? 'entrance_activities'
}

// For scenarios, the tour, and whoever runs the server.

/** What is set by hand holds so long after its end; then the calendar goes on. */
const HOLDS_DAYS = 30

const eventOf = (clientType: number): GameEvent => {
  const event = allActivities.find(activity => activity.clientType === clientType)?.event
  if (!event) throw new Error(`No event has the client type ${clientType}.`)
  return event
}

/** Starts a new round in the role's zone, now or in so many seconds. Others make room for it on the home page. */
export function startEvent(role: Role, clientType: number, { inSeconds = 0, days = 7 } = {}): void {
  const event = eventOf(clientType)
  const { when } = event
  if (when.kind === 'turns' && Number.isFinite(places[when.place][1]))
    for (const rival of rivalsAt(when.place)) stop(role, rival)
  const begin = now() + inSeconds
  arrange(role, event, { begin, end: startOf(dayOf(begin) + days) })
  followZone(role)
  if (inSeconds) after(inSeconds * 1000, () => followZone(role))
}

/** Ends one event in the role's zone; without a client type, all. */
export function endEvent(role: Role, clientType?: number): void {
  for (const event of clientType ? [eventOf(clientType)] : allEvents) stop(role, event)
  followZone(role)
}

/** Its round has been until now, so what was ordered in it still counts when that is paid. */
function stop(role: Role, event: GameEvent): void {
  const { begin, end } = roundOf(role, event) ?? arranged(role)[event.id] ?? { begin: 0, end: 0 }
  arrange(role, event, { begin, end: Math.min(end, now()) })
}

function arrange(role: Role, { id }: GameEvent, round: Round): void {
  arranged(role)[id] = { ...round, until: startOf(dayOf(Math.max(now(), round.end)) + HOLDS_DAYS) }
}

function followZone(role: Role): void {
  for (const each of new Set([role, ...worldOf(role).present.keys()])) followEvents(each)
}
