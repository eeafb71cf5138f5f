import { word } from '@/globals/word'
import type { VOServe } from './vos/VOServe'

export const stateWord = ({ state }: VOServe): string => word(`servechoose_state_${state}`)

/** The player's role there, or what a new one finds. */
export const roleLine = ({ rolename, rolelevel, note }: VOServe): string =>
  rolename ? word('servechoose_role', rolename, rolelevel) : note
