import type { Dispatcher } from '@/engine/Dispatcher'
import type { PTCL_S_Role_FightBalance } from '@/modules/protocol/fight'
import type { PTCL_T_Role_Abstract } from '@/modules/protocol/records'

/** In what a mode's end differs from that of the usual co-op battle. */
export interface CoopEnding {
  /** The skeleton above the result. */
  emblem?(balance: PTCL_S_Role_FightBalance): number | undefined
  /** Said in place of the round, which is then no record either. */
  headline?(balance: PTCL_S_Role_FightBalance): string
  /** The screen has opened: the time to choose a way back at home. */
  opened?(balance: PTCL_S_Role_FightBalance): void
}

/** What a partner is to the player, who may ask them to be friends. */
export interface PartnerFriends {
  /** Fires both events when that changes. */
  readonly store: Dispatcher<'FRIEND_CHANGE' | 'FRIEND_RECOMMENDED_LIST'>
  /** Not for a friend, nor for who has too few trophies. */
  mayAsk(partner: PTCL_T_Role_Abstract): boolean
  /** The list has no room. The offer is grey then, and a tap tells why. */
  isFull(): boolean
  /** The server has taken the request. */
  hasApplied(partner: PTCL_T_Role_Abstract): boolean
  apply(partner: PTCL_T_Role_Abstract): void
}

/** It imports no code, so it can be filled at the game's start. */
export const coopEndHooks = {
  /** By fight type. */
  endings: {} as Record<number, CoopEnding | undefined>,
  friends: undefined as PartnerFriends | undefined,
}
