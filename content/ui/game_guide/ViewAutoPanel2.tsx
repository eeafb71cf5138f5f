import { lesson } from '../theme/lessons'

export const ViewAutoPanel2 = lesson(
  ['合作模式：和队友一起守住城门', 'In co-op, you hold the gate with a partner'],
  'wizard',
  ['plus'],
  'elf',
  ['right'],
  'castle',
)
