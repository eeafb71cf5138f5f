import { type Dice, dice } from '../dice'
import { type Fighter, fighterOf, helperFor } from '../fighters'
import type { Seat } from '../matches/Match'
import { isResident, type Role } from '../roles'
import { trophiesOf } from '../seasons'
import { guildOf, membersOf } from './guilds'

/** The residents of the role's guild, who answer a call that no player has. */
export const idleMates = (role: Role): Role[] => {
  const guild = guildOf(role)
  return guild ? membersOf(guild).filter(isResident) : []
}

const PEERS = 3

/** One of those whose trophies are nearest to the role's. A robot that fits the role can play in their name. */
export function peerAmong(others: readonly Role[], role: Role, by: Dice = dice): Role | undefined {
  const distance = (other: Role): number => Math.abs(trophiesOf(other) - trophiesOf(role))
  return by.anyOf(others.toSorted((a, b) => distance(a) - distance(b)).slice(0, PEERS))
}

/** As strong as any robot partner. In a room it is one of the guild. */
export function partnerOrMate(own: Seat, role: Role): Fighter {
  const partner = helperFor(own)
  const mate = own.wish.room && peerAmong(idleMates(role), role)
  if (!mate) return partner
  const { heroes, gear, gem, power, season, ...looks } = fighterOf(mate, partner.tally)
  return { ...partner, ...looks }
}
