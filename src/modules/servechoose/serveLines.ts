import { word } from '@/globals/word'
import type { VOServe } from './vos/VOServe'

export const stateWord = ({ state }: VOServe): string => word(`servechoose_state_${state}`)

export const roleLine = ({ rolename, rolelevel }: VOServe): string =>
  rolename && word('servechoose_role', rolename, rolelevel)
