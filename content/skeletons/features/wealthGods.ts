import type { SkeletonSource } from '../../../tools/skeletons/source'
import { thing } from '../../art/cutout'
import { moved } from '../../art/strokes'
import type { Skeletons } from '../all'
import { burst, icon, round, together } from '../effects'
import type { HeroLook } from '../heroes'
import { figureOf } from '../standing'

const robed = {
  id: 0,
  build: 'robed',
  weapon: 'bareHands',
  boots: '#ffc445',
  extras: ['wingedHat'],
} satisfies Partial<HeroLook>

/** He floats on his cloud; asked for his blessing, he leaps away in a shower of coins. */
function god(own: Pick<HeroLook, 'head' | 'skin' | 'colour'>, gift: string): SkeletonSource {
  const coins = burst(
    Array.from({ length: 12 }, () => icon('coin', 28)),
    120,
    0,
    350,
    550,
  )
  const leap = {
    0: { all: round(1, { y: 0 }) },
    200: { all: { scaleX: 1.15, scaleY: 0.85, y: 12 } },
    450: { all: round(1.1, { y: -40 }) },
    650: { all: round(0.01, { y: -70 }) },
    900: { all: round(0.01, { y: -70 }) },
  }
  return {
    reach: 150,
    parts: {
      all: {},
      body: { on: 'all', y: -14, svg: moved(figureOf({ ...robed, ...own }, 'god'), 0, 82, 1.4) },
      cloud: { on: 'all', y: 64, svg: thing('cloud', 150) },
      gift: { on: 'all', x: 48, y: 40, svg: thing(gift, 64) },
      ...coins.parts,
    },
    animations: {
      idle: { length: 2400, sways: { all: { y: [-6, 6] }, gift: { turn: [-10, 10] } } },
      leave: { length: 900, steps: together(leap, coins.steps) },
    },
  }
}

export default {
  wealthGod1: () => god({ head: 'sage', skin: '#ffd0a8', colour: '#e2304c' }, 'red-envelope'),
  wealthGod2: () => god({ head: 'king', skin: '#a8683f', colour: '#8a4fd8' }, 'money-bag'),
  wealthGod3: () => god({ head: 'general', skin: '#f0a070', colour: '#2f9a5a' }, 'coin'),
} satisfies Skeletons
