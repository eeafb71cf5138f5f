import { lesson } from '../theme/lessons'

export const ViewAutoPanel1 = lesson(
  ['合成会随机得到一位更强的英雄', 'A merge brings a stronger hero, drawn by chance'],
  'man-mage',
  ['plus'],
  'man-mage',
  ['right'],
  'dragon',
)
