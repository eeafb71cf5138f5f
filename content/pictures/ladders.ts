import type { Pictures } from '../../tools/building/pictures'
import { gradeBadge } from '../art/badges'
import { icon } from '../art/icons'

/** The grades of the trophy ladder, lowest first, and the trophies at which their steps begin. */
export const grades = [
  { name: 'bronze', colour: '#c9814a', sign: 'dagger', steps: [0, 100, 200] },
  { name: 'silver', colour: '#a9b8d4', sign: 'crossed-swords', steps: [300, 400, 500] },
  { name: 'gold', colour: '#ffb62e', sign: 'trophy', steps: [600, 700, 850] },
  { name: 'platinum', colour: '#3fd0b9', sign: 'trident-emblem', steps: [1000, 1150, 1300] },
  { name: 'diamond', colour: '#3f8cff', sign: 'gem-stone', steps: [1500, 1700, 1900] },
  { name: 'master', colour: '#a35bf0', sign: 'crystal-ball', steps: [2100, 2400, 2700] },
  { name: 'king', colour: '#ff4d6d', sign: 'crown', steps: [3000, 3300, 3600] },
  { name: 'legend', colour: '#ff7a1f', sign: 'dragon-face', steps: [4000] },
] as const

export const badgeAddress = (score: number): string => `ui/icon/grade/badge_${score}.png`

export const LEVEL_UP_PICTURE = 'ui/icon/function/level_up.png'

export default {
  ...Object.fromEntries(
    grades.flatMap(({ colour, sign, steps }) =>
      steps.map((score, i) => [
        badgeAddress(score),
        () => gradeBadge(colour, sign, steps.length > 1 ? i + 1 : 0),
      ]),
    ),
  ),
  [LEVEL_UP_PICTURE]: () => icon('party-popper', 160),
} satisfies Pictures
