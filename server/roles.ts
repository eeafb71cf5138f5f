import type { Codec, Given, Message } from '@/common/net/Message'
import type { Player } from './player'
import type { World } from './world'

/** Plain data that go into the data file: what features keep, each under its name. */
export type Kept = Record<string, unknown>

/** A character in one zone. Rules work on roles, whether somebody plays them at the moment or not. */
export interface Role {
  /** A 64-bit number in decimal digits. */
  id: string
  zone: number
  name: string
  /** UTC seconds. */
  created: number
  /** When it last came into the game. */
  entered?: number
  /** A veteran is a player's role that has begun with much. A resident belongs to nobody. */
  kind?: 'veteran' | 'resident'
  kept: Kept
}

/** Nobody plays a resident, so whatever asks for its consent has it at once. */
export const isResident = (role: Role): boolean => role.kind === 'resident'

const worlds = new WeakMap<Role, World>()

export const placeIn = (world: World, role: Role): void => void worlds.set(role, world)

export const worldOf = (where: World | Role): World => ('present' in where ? where : worlds.get(where)!)

/** Who plays the role now. */
export const playerOf = (role: Role): Player | undefined => worldOf(role).present.get(role)

export const isOnline = (role: Role): boolean => !!playerOf(role)

/** A player whose line has broken still counts as online for a while, and may never hear what is told meanwhile. */
export const hears = (role: Role): boolean => !!playerOf(role)?.isConnected

/**
 * Sends a message to whoever plays the role. One who is away, or still on the way in, misses it, and finds the outcome in
 * the login's data.
 */
export function tell<R>(role: Role, message: Message & { reply: Codec<R> }, content: Given<R>): void {
  const player = playerOf(role)
  if (player?.knowsRole) player.send(message, content)
}
