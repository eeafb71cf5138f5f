import { lesson } from '../theme/lessons'

export const ViewAutoPanel3 = lesson(
  ['欢迎回到城堡！在这里变得更强', 'Welcome to your castle, where your heroes grow!'],
  'castle',
  ['right'],
  'wrapped-gift',
  ['right'],
  'trophy',
)
