import type { PTCL_S_Role_FightBalance } from '@/modules/protocol/fight'

/** In what a mode's end differs from that of the usual co-op battle. */
export interface CoopEnding {
  /** The skeleton above the result. */
  emblem?(balance: PTCL_S_Role_FightBalance): number | undefined
  /** Said in place of the round, which is then no record either. */
  headline?(balance: PTCL_S_Role_FightBalance): string
  /** The screen has opened: the time to choose a way back at home. */
  opened?(balance: PTCL_S_Role_FightBalance): void
}

/** It imports no code, so it can be filled at the game's start. */
export const coopEndHooks = {
  /** By fight type. */
  endings: {} as Record<number, CoopEnding | undefined>,
}
