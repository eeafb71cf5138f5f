import { lesson } from '../theme/lessons'

export const ViewAutoPanel1 = lesson(
  ['合成会得到一位高一星的随机英雄', 'Merging brings a random hero with an extra star'],
  'wizard',
  ['plus'],
  'wizard',
  ['right'],
  'dragon',
)
