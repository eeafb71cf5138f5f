import { ageAt } from '@/modules/activity_cid_testing/identity'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { IndulgeTimeTableData } from '@/staticdata/player'
import { onDay } from '@/utils/localDay'
import { settings } from '../content/settings'
import type { Account } from './accounts'
import { attribute, attributes } from './attributes'
import { kept, keptDaily, owesNothing } from './kept'
import type { Role } from './roles'
import { rowsOf } from './tables'
import { now } from './time'

// The play time of minors, and of those whose channel can't say that they are none.

/** Stands for the birth date of whoever a channel vouches for. */
const SOME_ADULT = 19900101

const standing = kept('minor', () => ({ mayBeMinor: false, isInApp: false }))
export const playedToday = keptDaily('playTime', () => ({ seconds: 0 }), owesNothing)

export function takeChannelWord(role: Role, { mayBeMinor, isInApp = false }: Account): void {
  if (mayBeMinor === undefined) return
  Object.assign(standing(role), { mayBeMinor, isInApp })
  if (!mayBeMinor) attributes(role)[Attr.ROLE_ATTR_INDULGE_BIRTH] ||= SOME_ADULT
}

export const isLimited = (role: Role): boolean =>
  standing(role).mayBeMinor &&
  ageAt(String(attribute(role, Attr.ROLE_ATTR_INDULGE_BIRTH)), now() * 1000) <
    Number(settings.UnderAgeLimit.value)

/** However much of the day's time is left, it ends with the evening. */
export function secondsLeft(role: Role): number {
  const today = new Date(now() * 1000)
  if (today.getHours() < settings.minor_day_begins.value) return 0
  const holiday = rowsOf(IndulgeTimeTableData).find(
    ({ month, day }) => month === today.getMonth() + 1 && day === today.getDate(),
  )
  const allowed = holiday?.indulgeTime ?? settings.minor_play_seconds.value
  const untilNight = onDay(now() * 1000, 0, settings.minor_day_ends.value) / 1000 - now()
  return Math.max(0, Math.min(allowed - playedToday(role).seconds, untilNight))
}

export const hasNoTimeLeft = (role: Role): boolean => isLimited(role) && !secondsLeft(role)

/** The game can still ask who plays, and it may be an adult. */
export const isToBeAsked = (role: Role): boolean =>
  !standing(role).isInApp && !attribute(role, Attr.ROLE_ATTR_INDULGE_BIRTH)

export const isShutOut = (role: Role): boolean => hasNoTimeLeft(role) && !isToBeAsked(role)
