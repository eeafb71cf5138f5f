import type { PTCL_T_Tower_Build_Extra_Struct } from '@/modules/protocol/fight'

/** What rides on a build or a merge. */
export type BuildExtra = PTCL_T_Tower_Build_Extra_Struct

export const BuildAction = {
  none: 0,
  /** The new tower gets the buff of `buffInfo`; `param1` is the reason of the build. */
  addBuff: 1,
  /** It doesn't count as new; with both parameters it gets these two buffs. */
  rebuild: 2,
  /** It begins with `param1` hits counted. */
  setEnergy: 3,
  /** The tower that it replaces doesn't hear of that: it has turned into the new one. */
  turnInto: 4,
  /** It is applied even when messages are being dropped. */
  always: 6,
  /** `param1` is the reason of the build. */
  withReason: 7,
  /** The parameters are further skills. */
  extraSkills: 8,
  /** An effect has summoned it: it counts among the player's summons, as no rebuilt piece does. */
  freeSummon: 9,
} as const
