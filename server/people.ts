import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { Int64 } from '@/utils/Int64'
import { isHostPicture } from '@/utils/isHostPicture'
import { DAY_SECONDS } from '@/utils/localDay'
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

/** Who stays away for a week is suggested to nobody: a request would wait in vain. */
export const isAround = (role: Role): boolean => awayFor(role) < 7 * DAY_SECONDS

/** A player's own picture takes the place of the head that they wear. */
export function headOf(role: Role) {
  const picture = attribute(role, Attr.ROLE_ATTR_ISURLHEAD) ? presence(role).headUrl : ''
  const headUrl = isHostPicture(picture) ? picture : ''
  return { headID: headUrl ? 0 : attribute(role, Attr.ROLE_ATTR_HEADID), headUrl }
}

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

export const isFriend = (role: Role, other: Role): boolean => circle(role).friends.includes(other.id)

export const blocks = (role: Role, other: Role): boolean => circle(role).blocked.includes(other.id)

/** One of the two has the other on their black list. */
export const areAtOdds = (one: Role, other: Role): boolean => blocks(one, other) || blocks(other, one)
