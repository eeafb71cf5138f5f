import type { Movement, Part, SkeletonSource } from '../../tools/skeletons/source'
import { cutout } from '../art/cutout'
import { moved } from '../art/strokes'
import { type Tint, theme } from '../theme'
import { burst, round, together } from './effects'
import { glow, puff } from './limbs'

const { night } = theme.colours
const edge = `stroke="${night}" stroke-width="5" stroke-linejoin="round" paint-order="stroke"`

const stone = (x: number, y: number, size: number, turn: number, colour = '#d5def2'): string =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${size})"><path d="M-8 5-6-6 5-7 8 4 3 7z" fill="${colour}" ${edge}/><path d="M5-7 8 4 3 7 1-2z" fill="#a9b9da"/></g>`

const door = `<path d="M-8 4V-12a8 8 0 0 1 16 0V4z" fill="${night}"/><path d="M-5 4V-12a5 5 0 0 1 10 0V4z" fill="#8a5a35"/>`

const walls = `<path d="M-21 0-18-34H18L21 0Q0 9-21 0z" fill="#e9eefb" ${edge}/><path d="M7-34H18L21 0Q15 3 9 4z" fill="#b9c8e6"/>${door}`

const cracks = `<path d="M-19-21-13-18-15-12-10-8M12-25 16-19 12-14 17-8 14-3" fill="none" stroke="${night}" stroke-width="2.5" stroke-linejoin="round"/>`

/** Without a corner, so that one sees the back. */
const brokenWalls = [
  `<path d="M-14-33H8L11-28 16-30V-10H-14z" fill="#6f7fa8" ${edge}/>`,
  `<path d="M-21 0-18-34H-3L0-25 7-27 9-17 16-18 21 0Q0 9-21 0z" fill="#e9eefb" ${edge}/><path d="M9-17 16-18 21 0Q15 3 9 4z" fill="#b9c8e6"/>`,
  door,
  `<path d="M-19-21-13-18-15-12-10-8" fill="none" stroke="${night}" stroke-width="2.5" stroke-linejoin="round"/>`,
].join('')

const roof = (tint: Tint): string => {
  const [top, body, lip] = theme.tints[tint]
  return [
    `<path d="M-25 0Q-10-10 0-30Q10-10 25 0Q0 8-25 0z" fill="${body}" ${edge}/>`,
    `<path d="M0-30Q10-10 25 0Q16 3 8 3.5z" fill="${lip}"/><path d="M-2-22Q-8-9-17-2L-10-1z" fill="${top}"/>`,
  ].join('')
}

const hole = `<path d="M4-16 9-13 13-8 12-2 6-4 2-1 1-8z" fill="${night}"/><path d="M3-10 12-6" stroke="#8a5a35" stroke-width="2.5"/>`

/** Its right half is gone but for a beam. */
const brokenRoof = (tint: Tint): string => {
  const [top, body] = theme.tints[tint]
  return [
    `<path d="M-2-18 15-3" stroke="${night}" stroke-width="8" stroke-linecap="round"/><path d="M-2-18 15-3" stroke="#8a5a35" stroke-width="3.5" stroke-linecap="round"/>`,
    `<path d="M-25 0Q-10-10 0-30L4-21-1-17 5-11 0-6 4 4Q-11 5-25 0z" fill="${body}" ${edge}/><path d="M-2-22Q-8-9-17-2L-10-1z" fill="${top}"/>`,
  ].join('')
}

/** Above the walls. */
const TOP = -32

const whole = (tint: Tint): string =>
  `<path d="M0-60V-77" stroke="${night}" stroke-width="3.5" stroke-linecap="round"/>${walls}${moved(roof(tint), 0, TOP)}`

const cracked = (tint: Tint): string =>
  walls + cracks + moved(roof(tint) + hole, 2, TOP, 1, 11) + stone(23, 3, 0.7, 20)

const broken = (tint: Tint): string =>
  brokenWalls + moved(brokenRoof(tint), -2, TOP, 1, -9) + stone(22, 2, 0.9, 20) + stone(-23, 3, 0.7, -15)

const bang = (size: number): string => cutout({ icon: 'collision', joint: [16, 16], size })

const actions: Record<string, Movement> = {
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
}

/** The same of a damaged tower, whose flag is gone. */
function damaged({ steps = {}, length }: Movement, body: string): Movement {
  const look = { whole: { alpha: 0 }, flag: { alpha: 0 }, [body]: { alpha: 1 } }
  return { length, steps: together(steps, { 0: look, [length]: look }) }
}

/** What monsters are after: it stands for its player at the end of the path. */
export const keep = (tint: Tint): SkeletonSource => ({
  parts: {
    light: { y: -28, scale: 4, svg: moved(glow('#ffd23e'), 0, 0, 1 / 4), alpha: 0 },
    tower: {},
    whole: { on: 'tower', svg: whole(tint) },
    flag: {
      on: 'tower',
      y: -71,
      svg: `<path d="M0-5 16 0 0 5z" fill="${theme.tints.gold[1]}" ${edge}/>`,
    },
    cracked: { on: 'tower', svg: cracked(tint), alpha: 0 },
    broken: { on: 'tower', svg: broken(tint), alpha: 0 },
    smoke: { y: -14, svg: puff(), alpha: 0 },
    bang: { y: -34, svg: bang(54), alpha: 0 },
  },
  animations: Object.fromEntries(
    Object.entries(actions).flatMap(([name, action]) => [
      [name, action],
      [`${name}Cracked`, damaged(action, 'cracked')],
      [`${name}Broken`, damaged(action, 'broken')],
    ]),
  ),
})

/** What is left of walls: a heap, and the stump of a corner. */
const rubble = (): string =>
  [
    `<path d="M-24 2-22-25-15-18-10-29-3-13V2z" fill="#e9eefb" ${edge}/>`,
    stone(10, -13, 1.3, 20),
    stone(-33, -2, 1, -16),
    stone(-15, 0, 1.5, 8, '#e9eefb'),
    stone(31, -1, 1.2, 35),
    stone(11, 1, 1.6, -12, '#e9eefb'),
  ].join('')

/**
 * The end of a battle: what was defended shakes ever harder, loses its top and sinks into its own dust. Only a heap is left,
 * with the top beside it. So large that nobody looks elsewhere.
 */
const collapse = (walls: string, top: Record<string, Part>): SkeletonSource => {
  const chips = burst(
    Array.from({ length: 8 }, (_, i) => stone(0, 0, i % 2 ? 0.5 : 0.75, 40 * i)),
    74,
    -26,
    BREAKS,
    460,
  )
  const shakes = [6, -8, 10, -12, 14, -14].map((turn, i) => [150 + 42 * i, { tower: { turn } }])
  return {
    size: 2.6,
    parts: {
      rubble: { svg: rubble(), alpha: 0 },
      tower: {},
      walls: { on: 'tower', svg: walls },
      ...top,
      ...chips.parts,
      left: { x: -22, y: -4, svg: puff(), alpha: 0 },
      right: { x: 22, y: -4, svg: puff(), alpha: 0 },
      bang: { y: -34, svg: bang(62), alpha: 0 },
    },
    animations: {
      play: {
        length: 1300,
        steps: [
          Object.fromEntries(shakes),
          chips.steps,
          {
            0: { tower: round(0.4) },
            120: { ease: 'backOut', tower: round(1) },
            [BREAKS]: {
              tower: { turn: 0 },
              walls: round(1),
              roof: { x: 0, y: 0, turn: 0 },
              bang: round(0.4, { alpha: 0 }),
              left: round(0.3, { alpha: 0 }),
              right: round(0.3, { alpha: 0 }),
            },
            [BREAKS + 60]: { walls: { scaleX: 1.12, scaleY: 0.85 }, bang: round(1.5, { alpha: 1 }) },
            [BREAKS + 190]: {
              ease: 'quadOut',
              roof: { x: -26, y: -40, turn: -42 },
              bang: round(1.7, { alpha: 0 }),
              left: round(0.5, { alpha: 1 }),
              right: round(0.5, { alpha: 1 }),
              rubble: { alpha: 0, scaleY: 0.4 },
              walls: { scaleX: 1.15, scaleY: 0.7, alpha: 1 },
            },
            [BREAKS + 330]: {
              ease: 'quadIn',
              walls: { scaleX: 1.25, scaleY: 0.15, alpha: 0 },
              rubble: { alpha: 1, scaleY: 1 },
              left: round(1, { alpha: 1, x: -6 }),
              right: round(1, { alpha: 1, x: 6 }),
            },
            [BREAKS + 400]: { ease: 'quadIn', ...FALLEN },
            [BREAKS + 470]: { roof: { ...FALLEN.roof, y: 16, turn: -112 } },
            [BREAKS + 540]: FALLEN,
            1100: { left: round(1.2, { alpha: 0, x: -14 }), right: round(1.2, { alpha: 0, x: 14 }) },
            1300: { ...FALLEN, walls: { alpha: 0 }, rubble: { alpha: 1 } },
          },
        ].reduce(together),
      },
    },
  }
}

/** When the walls give way. */
const BREAKS = 410
/** The top lies beside the heap. */
const FALLEN = { roof: { x: -60, y: 24, turn: -106 } }

export const keepFalls = (tint: Tint): SkeletonSource =>
  collapse(brokenWalls, { roof: { on: 'tower', x: -2, y: TOP, turn: -9, svg: brokenRoof(tint) } })

/** On a pole as high as what it stands beside. */
const banner = (tint: Tint, x: number, height: number): string =>
  `<path d="M${x} 2V${-height}" stroke="${night}" stroke-width="5" stroke-linecap="round"/><path d="M${x} ${-height}h${0.28 * Math.sign(x) * height}l${-0.09 * Math.sign(x) * height} ${0.12 * height} ${0.09 * Math.sign(x) * height} ${0.12 * height}H${x}z" fill="${theme.tints[tint][1]}" ${edge}/>`

/** What partners defend together, with its foot at the joint, between the banners of both. */
const landmark = (icon: string, size: number): string =>
  banner('blue', -0.3 * size, 0.85 * size) +
  banner('red', 0.3 * size, 0.85 * size) +
  cutout({ icon, joint: [16, 30], size })

/** Above or below a jagged crack, by which the drawing breaks. */
function half(svg: string, part: 'upper' | 'lower', at: number): string {
  const crack = [-60, -40, -26, -12, 2, 16, 30, 44, 60].map((x, i) => `${x} ${at + (i % 2 ? 5 : -5)}`)
  const outline = `${crack.join(' ')} 60 ${part === 'upper' ? -120 : 40} -60 ${part === 'upper' ? -120 : 40}`
  return `<defs><clipPath id="${part}"><polygon points="${outline}"/></clipPath></defs><g clip-path="url(#${part})">${svg}</g>`
}

/** What partners defend together stands between their boards. */
export const sharedKeep = (icon: string): SkeletonSource => ({
  parts: {
    keep: { svg: landmark(icon, LANDMARK) },
    smoke: { y: -14, svg: puff(), alpha: 0 },
    bang: { y: -40, svg: bang(60), alpha: 0 },
  },
  animations: {
    rest: { length: 1000 },
    hit: {
      length: 620,
      steps: {
        70: {
          keep: { scaleX: 1.14, scaleY: 0.8, turn: 5 },
          bang: round(1.2, { alpha: 1 }),
          smoke: round(0.7, { alpha: 0.9 }),
        },
        220: { keep: { scaleX: 0.95, scaleY: 1.06, turn: -6 }, bang: { alpha: 0 } },
        360: { keep: { turn: 4 } },
        500: { keep: { turn: -2 }, smoke: round(1.4, { alpha: 0 }) },
      },
    },
  },
})

const LANDMARK = 80

export function sharedKeepFalls(icon: string): SkeletonSource {
  const svg = landmark(icon, 64)
  const middle = -30
  const upper = `<g transform="translate(0 ${-middle})">${half(svg, 'upper', middle)}</g>`
  return collapse(half(svg, 'lower', middle), { roof: { on: 'tower', y: middle, svg: upper } })
}
