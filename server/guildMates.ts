import { dice } from './dice'
import { type Fighter, fighterOf, partnerFor } from './fighters'
import { guildOf, membersOf } from './guilds'
import type { Seat } from './matches/Match'
import { isResident, type Role } from './roles'

/** The residents of the role's guild, who answer a call that no player has. */
export const idleMates = (role: Role): Role[] => {
  const guild = guildOf(role)
  return guild ? membersOf(guild).filter(isResident) : []
}

/** As strong as any robot partner. In a room it is one of the guild. */
export function partnerOrMate(own: Seat, role: Role): Fighter {
  const partner = partnerFor(own)
  const mate = own.wish.room && dice.anyOf(idleMates(role))
  if (!mate) return partner
  const { heroes, gear, gem, power, season, ...looks } = fighterOf(mate, partner.tally)
  return { ...partner, ...looks }
}
