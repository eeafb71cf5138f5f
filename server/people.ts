import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { Int64 } from '@/utils/Int64'
import { isHostPicture } from '@/utils/isHostPicture'
import { DAY_SECONDS } from '@/utils/localDay'
import { allowing } from './allowance'
import { attribute } from './attributes'
import { askFeatures } from './features'
import { kept } from './kept'
import { isOnline, isResident, type Role, worldOf } from './roles'
import { trophiesOf } from './seasons'
import { now } from './time'
import { int64Of } from './wire'

// How roles find and see each other.

export const showIdOf = (role: Role): string => String(Int64.NumberToShowID(int64Of(role.id)))

/** The role in the asker's zone that players know by this id. */
export const findByShowId = (asker: Role, showID: string): Role | undefined =>
  worldOf(asker).roles.find(role => showIdOf(role) === showID)

/** The roles with these ids that still exist. */
export const findAll = (asker: Role, ids: readonly string[]): Role[] =>
  ids.flatMap(id => worldOf(asker).find(id) ?? [])

export const presence = kept('presence', () => ({
  /** The address of the player's picture at their host. */
  headUrl: '',
  /** When they last left the game, in UTC seconds. */
  left: 0,
}))

const isThere = (role: Role): boolean => isResident(role) || isOnline(role)

/** Seconds since they left. */
const awayFor = (role: Role): number =>
  isThere(role) ? 0 : now() - Math.max(presence(role).left, role.entered ?? role.created)

const FIRST_LOOK = 10 * 60
const GONE_AFTER = 60 * 60
/** Who has been away so many times as long as they have played isn't expected back: after an hour's play, in six weeks. */
const GONE_FOR_GOOD = 1000
/** Anybody can pay with play money, and would fill the data file for good. */
const GONE_AFTER_PAYING = 7 * DAY_SECONDS

/**
 * Such a role can be forgotten: its player left it within its first minutes, or for good. Gives after how many seconds; nothing
 * for all others, and for whoever has been away for less than `goneFor`, or has paid and been away for less than a week.
 */
export function firstLook(role: Role, goneFor = GONE_AFTER): number | undefined {
  const { created, entered } = role
  // A server that went down with them has not noticed that they left.
  const left = entered ? presence(role).left : created
  const [played, away] = [left - created, now() - left]
  const isBrief = left >= (entered ?? created) && played < Math.max(FIRST_LOOK, away / GONE_FOR_GOOD)
  const hasPaid = attribute(role, Attr.ROLE_ATTR_RECHARGENUM) > 0
  const isGoneNow = away >= (hasPaid ? GONE_AFTER_PAYING : goneFor)
  return isBrief && !isThere(role) && isGoneNow ? played : undefined
}

export const hasOnlyLookedIn = (role: Role): boolean => firstLook(role) !== undefined

/** Who stays away for a week is suggested to nobody: a request would wait in vain. */
export const isAround = (role: Role): boolean => awayFor(role) < 7 * DAY_SECONDS

/** They have been away for a week, and for longer than they have played: a friend of months comes back from a long journey. */
export function isGone(role: Role): boolean {
  const away = awayFor(role)
  return away > Math.max(7 * DAY_SECONDS, now() - role.created - away)
}

/** A player's own picture takes the place of the head that they wear. */
export function headOf(role: Role) {
  const picture = attribute(role, Attr.ROLE_ATTR_ISURLHEAD) ? presence(role).headUrl : ''
  const headUrl = isHostPicture(picture) ? picture : ''
  return { headID: headUrl ? 0 : attribute(role, Attr.ROLE_ATTR_HEADID), headUrl }
}

/** The first of those who fit, with one among them that is sure to answer: strangers may have hundreds of names. */
export const suggested = <T>(fitting: readonly T[], most: number, isSure: (one: T) => boolean): T[] =>
  [...new Set([...fitting.filter(isSure).slice(0, 1), ...fitting])].slice(0, most)

/** Who a role is, as lists of players show it. Much cheaper than its whole profile. */
export function cardOf(role: Role) {
  return {
    roleID: int64Of(role.id),
    showID: showIdOf(role),
    nickName: role.name,
    sex: attribute(role, Attr.ROLE_ATTR_SEX),
    level: attribute(role, Attr.ROLE_ATTR_LEVEL),
    score: trophiesOf(role),
    maxScore: attribute(role, Attr.ROLE_ATTR_MAX_SCORE),
    ...headOf(role),
    headFrameID: attribute(role, Attr.ROLE_ATTR_HEADFRAMEID),
    sociatyName: askFeatures('profile', role).find(part => part.sociatyName)?.sociatyName ?? '',
    isOnline: isThere(role),
    offlineTime: awayFor(role),
  }
}

/** Ids of roles. An application holds the time at which it came. */
export const circle = kept('friends', () => ({
  friends: [] as string[],
  blocked: [] as string[],
  applications: {} as Record<string, number>,
  isOpen: true,
}))

/** More than anybody can make roles for in an hour: else a few strangers could keep all others from asking. */
const MOST_APPLICATIONS = 500

/** So many wait for an answer, by their ids, that no more can ask. Those who have been away for a week make room. */
export function areTooMany(applications: Record<string, number>, whose: Role): boolean {
  const ids = Object.keys(applications)
  if (ids.length < MOST_APPLICATIONS) return false
  const around = new Set(
    findAll(whose, ids)
      .filter(isAround)
      .map(({ id }) => id),
  )
  for (const id of ids) if (!around.has(id)) delete applications[id]
  return around.size >= MOST_APPLICATIONS
}

/**
 * Whether a player hears at once that somebody asks something of them. All of a crowd would fill their line; whom they
 * don't hear of is on the list when they open it.
 */
export const hearsOfAnother = allowing<Role>({ aSecond: 1, atOnce: 50 })

export const isFriend = (role: Role, other: Role): boolean => circle(role).friends.includes(other.id)

export const blocks = (role: Role, other: Role): boolean => circle(role).blocked.includes(other.id)

/** One of the two has the other on their black list. */
export const areAtOdds = (one: Role, other: Role): boolean => blocks(one, other) || blocks(other, one)
