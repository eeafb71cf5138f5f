import type { SkeletonSource } from '../../tools/skeletons/source'
import { cutout } from '../art/cutout'
import { type Tint, theme } from '../theme'
import { glow, puff } from './limbs'

const { night } = theme.colours
const edge = `stroke="${night}" stroke-width="5" stroke-linejoin="round" paint-order="stroke"`

const walls = (): string => {
  return [
    `<path d="M-21 0-18-34H18L21 0Q0 9-21 0z" fill="#e9eefb" ${edge}/><path d="M7-34H18L21 0Q15 3 9 4z" fill="#b9c8e6"/>`,
    `<path d="M-8 4V-12a8 8 0 0 1 16 0V4z" fill="${night}"/><path d="M-5 4V-12a5 5 0 0 1 10 0V4z" fill="#8a5a35"/>`,
  ].join('')
}

const roof = (tint: Tint): string => {
  const [top, body, lip] = theme.tints[tint]
  return [
    `<path d="M-25 0Q-10-10 0-30Q10-10 25 0Q0 8-25 0z" fill="${body}" ${edge}/>`,
    `<path d="M0-30Q10-10 25 0Q16 3 8 3.5z" fill="${lip}"/><path d="M-2-22Q-8-9-17-2L-10-1z" fill="${top}"/>`,
  ].join('')
}

const RUINS = { walls: { scaleX: 1.2, scaleY: 0.36, turn: -3 }, roof: { x: -24, y: 24, turn: -104 } }

/** What monsters are after: it stands for its player at the end of the path. */
export const keep = (tint: Tint): SkeletonSource => ({
  parts: {
    light: { y: -28, svg: glow('#ffd23e'), alpha: 0 },
    tower: {},
    walls: { on: 'tower', svg: walls() },
    roof: { on: 'tower', y: -32, svg: roof(tint) },
    pole: {
      on: 'roof',
      y: -28,
      svg: `<path d="M0 0V-17" stroke="${night}" stroke-width="3.5" stroke-linecap="round"/>`,
    },
    flag: { on: 'pole', y: -11, svg: `<path d="M0-5 16 0 0 5z" fill="${theme.tints.gold[1]}" ${edge}/>` },
    smoke: { y: -14, svg: puff(), alpha: 0 },
    bang: { y: -34, svg: cutout({ icon: 'collision', joint: [16, 16], size: 54 }), alpha: 0 },
  },
  animations: {
    rest: { length: 1400, sways: { flag: { scaleX: [0.8, 1.05], turn: [-6, 6, 0.25] } } },
    cast: {
      length: 600,
      steps: {
        160: { tower: { scaleX: 1.12, scaleY: 0.86 } },
        320: {
          ease: 'quadOut',
          tower: { scaleX: 0.94, scaleY: 1.14, y: -8 },
          light: { alpha: 1, scaleX: 1.3, scaleY: 1.3 },
        },
      },
    },
    hit: {
      length: 620,
      steps: {
        70: {
          tower: { scaleX: 1.22, scaleY: 0.74, turn: 8 },
          bang: { alpha: 1, scaleX: 1.2, scaleY: 1.2 },
          smoke: { alpha: 0.9, scaleX: 0.6, scaleY: 0.6 },
        },
        220: { tower: { scaleX: 0.94, scaleY: 1.08, turn: -9 }, bang: { alpha: 0 } },
        360: { tower: { turn: 5 } },
        500: { tower: { turn: -2 }, smoke: { alpha: 0, scaleX: 1.2, scaleY: 1.2 } },
      },
    },
    // It shakes ever harder, loses its roof and sinks into its own dust, which clears.
    fall: {
      length: 1000,
      steps: {
        ...Object.fromEntries([5, -6, 8, -9, 10].map((turn, i) => [50 * (i + 1), { tower: { turn } }])),
        290: {
          tower: { turn: 0 },
          walls: { scaleX: 1.15, scaleY: 0.8 },
          roof: { y: 6, turn: 8 },
          bang: { alpha: 1, scaleX: 1.5, scaleY: 1.5 },
          smoke: { alpha: 0.9, scaleX: 0.8, scaleY: 0.8 },
        },
        430: { ease: 'quadOut', roof: { x: -16, y: -24, turn: -40 }, bang: { alpha: 0 } },
        680: {
          ease: 'quadIn',
          ...RUINS,
          smoke: { alpha: 0.55, scaleX: 1.9, scaleY: 1.2 },
        },
        1000: { ...RUINS, smoke: { alpha: 0, scaleX: 2.4, scaleY: 1.4 } },
      },
    },
  },
})
