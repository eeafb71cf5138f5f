import type { PTCL_S_Role_FightBalance } from '@/modules/protocol/fight'

/** By fight type: each end screen puts itself here. A type without one opens nothing. */
export const endScreens: Record<number, ((result: PTCL_S_Role_FightBalance) => void) | undefined> = {}
