import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { allEvents } from '../../content/allEvents'
import { type Place, places, stageFor } from '../../content/calendar'
import type { Activity, GameEvent } from '../../content/gameEvent'
import { attribute } from '../attributes'
import { kept, shared } from '../kept'
import type { Role } from '../roles'
import { dayOf, mondayOf, now, startOf, weekOf } from '../time'
import { zones } from '../zones'
import { joined } from './joined'

/** One running of an event, in UTC seconds. */
export interface Round {
  readonly begin: number
  readonly end: number
}

/** By event: rounds that were set by hand. Each holds in place of the calendar until `until`. */
export const arranged = shared('arranged events', (): Record<number, Round & { until: number }> => ({}))

/** The last day on which a role was played, and that of its last return after a long time. */
export const absence = kept('absence', () => ({ lastPlayed: 0, returned: 0 }))

/** The round that runs for a role, or else the next one. None, if the event is over for good. */
export function roundOf(role: Role, event: GameEvent): Round | undefined {
  const byHand = arranged(role)[event.id]
  if (byHand && now() < byHand.until)
    return now() < byHand.end ? { begin: byHand.begin, end: byHand.end } : undefined
  const [first, days] = daysOf(role, event)
  return dayOf() < first + days ? { begin: startOf(first), end: startOf(first + days) } : undefined
}

/**
 * The round of an event's part. One that has days of its own is known from the event's begin until they are over. What a
 * role has begun goes on to its end, whatever the calendar of a newer version says.
 */
export function roundOfPart(
  role: Role,
  { id, event, onDays }: Activity & { event: GameEvent },
): Round | undefined {
  const isByHand = now() < (arranged(role)[event.id]?.until ?? 0)
  const begun = begunRound(role, id)
  if (begun && !isByHand) return begun
  if (!isByHand && !begunRound(role, event.id) && !isFarEnough(role, event)) return undefined
  const round = roundOf(role, event)
  if (!round || !onDays) return round
  const part = daysIn(round, onDays)
  return round.begin <= now() && now() < part.end ? part : undefined
}

function begunRound(role: Role, id: number): Round | undefined {
  const begun = joined(role)[id]
  return begun && begun.begin <= now() && now() < begun.end ? begun : undefined
}

function isFarEnough(role: Role, { when, startsAt = stageFor(when) }: GameEvent): boolean {
  const { level = 0, trophies = 0, orDay = Infinity } = startsAt
  return (
    dayOf() >= dayOf(role.created) + orDay - 1 ||
    (attribute(role, Attr.ROLE_ATTR_LEVEL) >= level && attribute(role, Attr.ROLE_ATTR_MAX_SCORE) >= trophies)
  )
}

export const daysIn = ({ begin, end }: Round, [first, last]: readonly [number, number]): Round => ({
  begin: startOf(dayOf(begin) + first - 1),
  end: Math.min(end, startOf(dayOf(begin) + last)),
})

/** The events of a place, as they take turns. */
export const rivalsAt = (place: Place): readonly GameEvent[] => (rings[place] ??= ringOf(place))
const rings: Partial<Record<Place, readonly GameEvent[]>> = {}

/**
 * Neighbours in a list are of one kind, or ask for as many trophies. They are dealt out, so that each week has some of all.
 */
function ringOf(place: Place): GameEvent[] {
  const listed = allEvents
    .filter(({ when }) => when.kind === 'turns' && when.place === place)
    .sort((a, b) => orderOf(a) - orderOf(b))
  const weeks = Math.ceil(listed.length / places[place][0])
  return Array.from({ length: weeks }, (_, week) => listed.filter((_, at) => at % weeks === week)).flat()
}

const orderOf = ({ hub, order }: GameEvent): number => hub?.order ?? order ?? 0

function daysOf(role: Role, event: GameEvent): [first: number, days: number] {
  const { when } = event
  if (when.kind === 'role') return [dayOf(role.created) + when.from - 1, when.days]
  if (when.kind === 'monthly') return thisMonth()
  if (when.kind === 'return') return [absence(role).returned, when.days]
  if (when.kind === 'turns') {
    const rivals = rivalsAt(when.place)
    const hasVeterans = zones.some(zone => zone.zoneid === role.zone && zone.hasVeterans)
    const room = places[when.place][hasVeterans ? 1 : 0]
    return turnOf(rivals.indexOf(event), rivals.length, room, hasVeterans && rivals.length > room)
  }
  const lastWeeks = mondayOf(weekOf() - 1) + when.weekday - 1
  return [[0, 7, 14].map(days => lastWeeks + days).find(first => dayOf() < first + when.days)!, when.days]
}

function thisMonth(): [first: number, days: number] {
  const today = new Date(now() * 1000)
  const lastDay = new Date(today.getFullYear(), today.getMonth() + 1, 0)
  return [dayOf() - today.getDate() + 1, lastDay.getDate()]
}

/** Events stand in a ring, and each turn takes the next `room` of them. */
export function turnOf(
  at: number,
  count: number,
  room: number,
  isByDay: boolean,
): [first: number, days: number] {
  let turn = isByDay ? dayOf() : weekOf()
  if (count > room) while ((at + count - ((turn * room) % count)) % count >= room) turn++
  return isByDay ? [turn, 1] : [mondayOf(turn), 7]
}
