import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { attribute, setAttribute } from './attributes'
import { did } from './deeds'
import { tellFeatures } from './features'
import { holdsDay } from './heldDays'
import { tellInformation } from './information'
import { calendarOf, endOldDay, eveningOf, shared } from './kept'
import { playerOf, type Role, worldOf } from './roles'
import { asAt, dayOf, now, startOf, weekOf } from './time'
import type { World } from './world'

/** The last day of which the features have been told. */
const worldCalendar = shared('calendar', () => ({ day: 0 }))

/**
 * A role that is away is still on the day on which it was last played, and what waits from that day is settled when it comes
 * back. So what happens to it meanwhile, such as the end of a battle that it has left, counts for that day. The same holds
 * for those who play, for a moment at midnight or until a video or a payment is over: the zone's new day begins before
 * theirs.
 */
export function onItsDay<T>(role: Role, work: () => T): T {
  const evening = eveningOf(role)
  return evening < now() ? asAt(evening, work) : work()
}

/**
 * Closes the zone's last day. It comes before any look at what others have done: that would begin their new week, and forget
 * the last one before it is paid.
 */
export function beginWorldDay(world: World): void {
  if (worldCalendar(world).day === dayOf()) return
  worldCalendar(world).day = dayOf()
  tellFeatures('worldDay', world)
}

/** For a role that is being played: if a day has begun that it hasn't seen, the features hear of it. */
export function catchUp(role: Role): void {
  const player = playerOf(role)
  if (player && holdsDay(player)) return
  const [day, week] = [dayOf(), weekOf()]
  const seen = calendarOf(role)
  if (seen.day === day) return
  const isNewWeek = seen.week !== week
  const evening = eveningOf(role)
  beginWorldDay(worldOf(role))
  Object.assign(seen, { day, week })
  endOldDay(role, evening)
  tellFeatures('dawn', role)
  setAttribute(role, Attr.ROLE_ATTR_ONLINE_DAYNUM, attribute(role, Attr.ROLE_ATTR_ONLINE_DAYNUM) + 1)
  if (isNewWeek) tellFeatures('newWeek', role)
  tellFeatures('newDay', role)
  setAttribute(role, Attr.ROLE_ATTR_DAY_REFRESH_TIME, startOf(day))
  did(role, 'came')
  tellInformation(role)
}
