import type { IBOPveRole } from '../IBOPveRole'

/** A battle object that holds buffs. Whoever takes it out of the battle calls `removeAllBuff` while its record is whole. */
export type IPveBuffable = IBOPveRole
