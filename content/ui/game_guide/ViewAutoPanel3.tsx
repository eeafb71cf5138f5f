import { lesson } from '../theme/lessons'

export const ViewAutoPanel3 = lesson(
  ['欢迎来到你的城堡！英雄在这里成长', 'Welcome to your castle, where your heroes grow!'],
  'castle',
  ['right'],
  'wrapped-gift',
  ['right'],
  'trophy',
)
