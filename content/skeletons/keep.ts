import type { SkeletonSource } from '../../tools/skeletons/source'
import { cutout } from '../art/cutout'
import { type Tint, theme } from '../theme'
import { glow, puff } from './limbs'

const { night } = theme.colours
const edge = `stroke="${night}" stroke-width="5" stroke-linejoin="round" paint-order="stroke"`

const tower = (tint: Tint): string => {
  const [top, body, lip] = theme.tints[tint]
  return [
    `<path d="M-21 0-18-34H18L21 0Q0 9-21 0z" fill="#e9eefb" ${edge}/><path d="M7-34H18L21 0Q15 3 9 4z" fill="#b9c8e6"/>`,
    `<path d="M-8 4V-12a8 8 0 0 1 16 0V4z" fill="${night}"/><path d="M-5 4V-12a5 5 0 0 1 10 0V4z" fill="#8a5a35"/>`,
    `<path d="M-25-32Q-10-42 0-62Q10-42 25-32Q0-24-25-32z" fill="${body}" ${edge}/>`,
    `<path d="M0-62Q10-42 25-32Q16-29 8-28.5z" fill="${lip}"/><path d="M-2-54Q-8-41-17-34L-10-33z" fill="${top}"/>`,
  ].join('')
}

/** What monsters are after: it stands for its player at the end of the path. */
export const keep = (tint: Tint): SkeletonSource => ({
  parts: {
    light: { y: -28, svg: glow('#ffd23e'), alpha: 0 },
    tower: { svg: tower(tint) },
    pole: {
      on: 'tower',
      y: -60,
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
  },
})
