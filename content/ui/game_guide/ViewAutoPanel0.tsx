import { lesson } from '../theme/lessons'

export const ViewAutoPanel0 = lesson(
  ['别让怪物走到路的尽头！', 'Stop the monsters before they reach the end of the path!'],
  'goblin',
  ['right'],
  'wizard',
  ['right'],
  'castle',
)
