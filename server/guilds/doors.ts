import { EnterType, GuildRefusal } from '@/modules/game_union/guildKinds'
import { FunctionId } from '@/modules/newopenfunction/FunctionId'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { Refusal } from '@/modules/protocol/Refusal'
import { attribute } from '../attributes'
import { isOpenFor } from '../functions'
import { blocks, isAround } from '../people'
import { isResident, type Role } from '../roles'
import { now } from '../time'
import { type Guild, guildLife, guildOf, levelRowOf, membersOf, membersWho, presidentOf } from './guilds'

// Who comes into a guild, and by which way. Whoever is invited needs no trophies, and no open door.

export const isFull = (guild: Guild): boolean => guild.members.length >= levelRowOf(guild).maxPlayerNum

export const hasEnterScore = (guild: Guild, role: Role): boolean =>
  attribute(role, Attr.ROLE_ATTR_SCORE) >= guild.enterScore

const isInvitedTo = ({ id }: Guild, role: Role): boolean => id in guildLife(role).invitations

// --- the player ---

export const hasUnlocked = (role: Role): boolean => isResident(role) || isOpenFor(role, FunctionId.guild)

/** Whoever has just left a guild, or was removed, waits for a while. */
export function waitOf(role: Role): number {
  const { until, wasKicked } = guildLife(role).wait
  if (until <= now()) return 0
  return wasKicked ? GuildRefusal.kickedLately : GuildRefusal.leftLately
}

export function whyNoGuild(role: Role): number {
  if (guildOf(role)) return Refusal.notAllowed
  return hasUnlocked(role) ? waitOf(role) : GuildRefusal.locked
}

// --- those who have fallen out ---

/** Whom its president has blocked comes in by no way, and doesn't learn why. */
export function isBlockedBy(guild: Guild, role: Role): boolean {
  const president = presidentOf(guild)
  return !!president && blocks(president, role)
}

/** Whoever has blocked one of those who write a guild's notice neither reads it, nor is shown the guild among others. */
export const isUnwanted = (guild: Guild, role: Role): boolean =>
  membersWho('modifySociaty', guild).some(member => blocks(role, member)) && guild !== guildOf(role)

// --- the door ---

/** What keeps a role out, also if it is invited. */
export function bars(guild: Guild, role: Role): number {
  if (isBlockedBy(guild, role)) return GuildRefusal.closed
  return whyNoGuild(role) || (isFull(guild) ? GuildRefusal.full : 0)
}

export function whyTurnedAway(guild: Guild, role: Role): number {
  const errorcode = bars(guild, role)
  if (errorcode || isInvitedTo(guild, role)) return errorcode
  if (guild.enterType === EnterType.forbid) return GuildRefusal.closed
  return hasEnterScore(guild, role) ? 0 : GuildRefusal.score
}

/** Whether a role that isn't turned away comes in at once, or has to be let in. */
export const wayIn = (guild: Guild, role: Role): number =>
  // A resident to whom the guild was handed over consents at once.
  isInvitedTo(guild, role) || isResident(presidentOf(guild)!) ? EnterType.free : guild.enterType

// --- what is suggested ---

export const takesMembers = (guild: Guild): boolean => guild.enterType !== EnterType.forbid && !isFull(guild)

/** Nobody joins or applies in vain: members still come, and where it takes one, somebody who may admit others. */
function admitsMembers(guild: Guild): boolean {
  if (guild.enterType === EnterType.free) return membersOf(guild).some(isAround)
  return (
    isResident(presidentOf(guild)!) ||
    membersWho('dispossApplyList', guild).some(role => !isResident(role) && isAround(role))
  )
}

export const isOpenTo = (guild: Guild, role: Role): boolean =>
  takesMembers(guild) &&
  hasEnterScore(guild, role) &&
  admitsMembers(guild) &&
  !isUnwanted(guild, role) &&
  !isBlockedBy(guild, role)
