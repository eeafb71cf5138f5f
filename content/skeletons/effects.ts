import type { Movement, Part, SkeletonSource, Stance, Step } from '../../tools/skeletons/source'
import { cutout } from '../art/cutout'
import { letters } from '../art/letters'
import { spiky } from '../art/lit'
import { beamPath } from '../art/svg'
import { theme } from '../theme'
import { glow, puff } from './limbs'

/** What appears around figures and over screens. */

const { tints, colours } = theme

export const round = (scale: number, more: Stance = {}): Stance => ({ scaleX: scale, scaleY: scale, ...more })

export const icon = (name: string, size: number): string => cutout({ icon: name, joint: [16, 16], size })

/** A circle on the ground. */
export const ring = (colour: string, width = 7): string =>
  `<ellipse rx="42" ry="17" fill="none" stroke="${colour}" stroke-width="${width}"/><ellipse rx="42" ry="17" fill="none" stroke="#fff" stroke-opacity=".8" stroke-width="${width / 3}"/>`

const sparkle = `<path d="${spiky(0, 0, 4, 13, 3.6)}" fill="${tints.gold[1]}"/><path d="${spiky(0, 0, 4, 10, 2.6)}" fill="#fffbe6"/>`

/** Light that rises from the ground. */
const column = (colour: string): string =>
  `<defs><linearGradient id="up" x1="0" y1="1" x2="0" y2="0"><stop offset="0" stop-color="${colour}" stop-opacity=".85"/><stop offset="1" stop-color="${colour}" stop-opacity="0"/></linearGradient></defs><path d="M-34 0C-34 15 34 15 34 0L28-112H-28z" fill="url(#up)"/>`

const upArrow = `<path d="M0-17 18 3H8V17H-8V3H-18z" fill="${tints.gold[1]}" stroke="${colours.night}" stroke-width="4" stroke-linejoin="round" paint-order="stroke"/><path d="M0-12 12 1H4V6H-4V1H-12z" fill="${tints.gold[0]}"/>`

/** Pieces that burst out of a middle at a moment, turn, and fade. */
export function burst(pieces: readonly string[], reach: number, y = 0, at = 0, lasts = 520) {
  const parts: Record<string, Part> = {}
  const steps: Record<number, Step> = {
    [at + 1]: {},
    [at + lasts * 0.4]: { ease: 'quadOut' },
    [at + lasts]: {},
  }
  const [begin, flight, end] = Object.values(steps)
  for (const [i, svg] of pieces.entries()) {
    const name = `piece${i}`
    parts[name] = { y, svg, alpha: 0 }
    const angle = ((i + 0.25) / pieces.length) * 2 * Math.PI
    const way = reach * (i % 2 ? 0.78 : 1)
    const go = (share: number): Stance => ({
      x: Math.round(Math.cos(angle) * way * share),
      y: Math.round(Math.sin(angle) * way * share),
    })
    begin[name] = round(0.3, { alpha: 1, turn: 0, ...go(0.15) })
    flight[name] = round(1, { alpha: 1, turn: 70, ...go(0.8) })
    end[name] = round(0.4, { alpha: 0, turn: 160, ...go(1) })
  }
  if (at) steps[at] = Object.fromEntries(Object.keys(parts).map(name => [name, { alpha: 0 }]))
  return { parts, steps }
}

/** Both movements at once. */
export function together(one: Record<number, Step>, other: Record<number, Step>): Record<number, Step> {
  const joined = { ...one }
  for (const at in other) joined[at] = { ...joined[at], ...other[at] }
  return joined
}

export const stars = (count: number, size = 22) => Array.from({ length: count }, () => icon('star', size))

export const once = (parts: Record<string, Part>, movement: Movement): SkeletonSource => ({
  parts,
  animations: { play: movement },
})

/** So many of a drawing burst out of a light. */
export const shower =
  (drawing: string, count: number, reach: number, { ms = 700, size = 28 } = {}) =>
  (): SkeletonSource => {
    const drawings = Array.from({ length: count }, () => icon(drawing, size))
    const sparks = burst(drawings, reach, 0, 0, ms)
    const light = {
      0: { light: round(1, { alpha: 0 }) },
      [0.3 * ms]: { light: round(reach / 28, { alpha: 0.9 }) },
      [ms]: { light: round(reach / 22, { alpha: 0 }) },
    }
    const parts = { light: { svg: glow('#fff3c2'), alpha: 0 }, ...sparks.parts }
    return once(parts, { length: ms, steps: together(light, sparks.steps) })
  }

/** A new hero steps onto its square. */
function born(): SkeletonSource {
  const { parts, steps } = burst(stars(6, 14), 46, -30, 60)
  return once(
    {
      ring: { svg: ring('#ffd84a', 10), alpha: 0 },
      column: { svg: column('#8fdcff'), alpha: 0 },
      ...parts,
    },
    {
      length: 620,
      steps: together(steps, {
        0: { ring: round(0.5, { alpha: 1 }), column: { alpha: 0, scaleX: 0.4, scaleY: 0.2 } },
        140: { column: { alpha: 1, scaleX: 1, scaleY: 1 } },
        300: { ring: round(1.4, { alpha: 1 }) },
        420: { column: { alpha: 0, scaleX: 0.5, scaleY: 1.15 } },
        560: { ring: round(1.7, { alpha: 0 }) },
      }),
    },
  )
}

/** Lies under a piece that the lifted one can merge with. */
const canMerge = (): SkeletonSource =>
  once(
    {
      light: { svg: `<g transform="scale(1 .42)">${glow('#46d83a')}</g>` },
      ring: { svg: ring('#5fe04c', 8) },
      wave: { svg: ring('#b6ff9a', 5), alpha: 0 },
    },
    {
      length: 900,
      steps: { 0: { wave: round(0.7, { alpha: 0.9 }) }, 900: { wave: round(1.45, { alpha: 0 }) } },
      sways: { ring: { scaleX: [0.94, 1.06], scaleY: [0.94, 1.06] }, light: { alpha: [0.55, 0.95] } },
    },
  )

/** Two pieces have become one. */
function merge(): SkeletonSource {
  const { parts, steps } = burst(stars(8, 24), 66, -34, 80)
  return once(
    {
      flash: { y: -34, svg: glow('#ffd23e'), alpha: 0 },
      ring: { y: -34, svg: `<circle r="40" fill="none" stroke="#fff" stroke-width="7"/>`, alpha: 0 },
      ...parts,
    },
    {
      length: 640,
      steps: together(steps, {
        0: { flash: round(0.2, { alpha: 0.4 }), ring: round(0.2, { alpha: 0 }) },
        110: { flash: round(1.25, { alpha: 1 }), ring: round(0.5, { alpha: 1 }) },
        420: { flash: round(0.8, { alpha: 0 }), ring: round(1.5, { alpha: 0 }) },
      }),
    },
  )
}

/** Two pieces have become one as few players see it: a sun rises behind it. */
const triumph = (): SkeletonSource => ({
  reach: 200,
  ...once(
    {
      light: { y: -34, svg: glow('#ffc21a'), alpha: 0 },
      rays: { y: -34, svg: beams(12, 170), alpha: 0 },
    },
    {
      length: 1100,
      steps: {
        0: { light: round(0.3, { alpha: 0 }), rays: round(0.1, { alpha: 0, turn: -30 }) },
        160: { ease: 'backOut', light: round(1.3, { alpha: 0.8 }), rays: round(1, { alpha: 0.9, turn: 0 }) },
        700: { light: round(1.2, { alpha: 0.6 }), rays: round(1, { alpha: 0.9, turn: 30 }) },
        1100: { light: round(1, { alpha: 0 }), rays: round(0.7, { alpha: 0, turn: 55 }) },
      },
    },
  ),
})

/** There is no piece with more stars: a crown comes down on it. */
function crowned(): SkeletonSource {
  const { parts, steps } = burst(stars(10, 20), 74, -50, 330, 600)
  return once(
    { crown: { y: -94, svg: icon('crown', 44), alpha: 0 }, ...parts },
    {
      length: 1300,
      steps: together(steps, {
        0: { crown: round(1.5, { alpha: 0, y: -64 }) },
        140: { crown: round(1.4, { alpha: 1, y: -52 }) },
        330: { ease: 'quadIn', crown: round(1, { alpha: 1, y: 0 }) },
        390: { crown: { alpha: 1, scaleX: 1.3, scaleY: 0.7 } },
        500: { ease: 'backOut', crown: round(1, { alpha: 1 }) },
        1050: { crown: round(1, { alpha: 1 }) },
        1300: { crown: round(1.3, { alpha: 0, y: -16 }) },
      }),
    },
  )
}

/** Goes on around a piece with so many stars: now here, now there it sparkles. */
function glory(): SkeletonSource {
  const twinkle = (spark: string, at: number): Record<number, Step> => ({
    [at]: { [spark]: round(0.2, { alpha: 0, turn: 0 }) },
    [at + 240]: { [spark]: round(1, { alpha: 1, turn: 25 }) },
    [at + 640]: { [spark]: round(0.2, { alpha: 0, turn: 60 }) },
  })
  const places = { left: [-38, -68], low: [40, -16], lowLeft: [-42, -18], right: [38, -62], top: [4, -98] }
  const sparks = Object.entries(places)
  return once(
    Object.fromEntries(sparks.map(([spark, [x, y]]) => [spark, { x, y, svg: sparkle, alpha: 0 }])),
    { length: 2600, steps: sparks.map(([spark], i) => twinkle(spark, 480 * i)).reduce(together, {}) },
  )
}

/** Something good has happened there. */
function joy(): SkeletonSource {
  const { parts, steps } = burst([...confetti, ...stars(8, 26)], 125, -36, 40, 1100)
  return {
    reach: 170,
    ...once(
      { rays: { y: -36, svg: beams(12, 150), alpha: 0 }, ...parts },
      {
        length: 1600,
        steps: together(steps, {
          0: { rays: round(0.2, { alpha: 0, turn: -20 }) },
          180: { ease: 'backOut', rays: round(1, { alpha: 1, turn: 0 }) },
          1300: { ease: 'linear', rays: round(1, { alpha: 1, turn: 40 }) },
          1600: { rays: round(0.8, { alpha: 0, turn: 50 }) },
        }),
      },
    ),
  }
}

/** The heart that broke in the rival's row flies to their tower, and bursts there: for the player a golden moment. */
function rivalsHeart(): SkeletonSource {
  const sparks = burst(stars(12, 28), 96, 0, 60, 700)
  return {
    parts: {
      light: { svg: glow('#ffd23e'), alpha: 0 },
      heart: { svg: icon('broken-heart', 66) },
      ...sparks.parts,
    },
    animations: {
      flies: {
        length: 300,
        sways: {
          heart: { scaleX: [0.94, 1.08], scaleY: [0.94, 1.08], turn: [-8, 8] },
          light: { alpha: [0.7, 1] },
        },
      },
      breaks: {
        length: 800,
        steps: together(sparks.steps, {
          0: { heart: round(1), light: round(1, { alpha: 0.9 }) },
          110: { ease: 'backOut', heart: round(1.5, { alpha: 1 }), light: round(2.2, { alpha: 1 }) },
          330: { heart: round(1.9, { alpha: 0 }) },
          700: { light: round(1.6, { alpha: 0 }) },
        }),
      },
    },
  }
}

/** A hero's kind has gained a level. */
function levelUp(): SkeletonSource {
  const { parts, steps } = burst(stars(6, 18), 54, -50, 260)
  const rise = (arrow: string, at: number): Record<number, Step> => ({
    [at]: { [arrow]: round(0.5, { alpha: 0, y: 0 }) },
    [at + 160]: { [arrow]: round(1.1, { alpha: 1, y: -34 }) },
    [at + 340]: { [arrow]: round(1, { alpha: 1, y: -52 }) },
    [at + 500]: { [arrow]: round(0.8, { alpha: 0, y: -80 }) },
  })
  return once(
    {
      ring: { svg: ring('#ffcf3e'), alpha: 0 },
      column: { svg: column('#ffe07a'), alpha: 0 },
      ...parts,
      left: { x: -24, y: -6, svg: upArrow, alpha: 0 },
      right: { x: 24, y: -6, svg: upArrow, alpha: 0 },
      middle: { y: -22, svg: upArrow, alpha: 0 },
    },
    {
      length: 900,
      steps: [rise('middle', 60), rise('left', 180), rise('right', 260), steps].reduce(together, {
        0: { ring: round(0.4, { alpha: 1 }), column: { alpha: 0, scaleX: 0.6, scaleY: 0.3 } },
        200: { column: { alpha: 0.95, scaleX: 1, scaleY: 1 } },
        500: { ring: round(1.3, { alpha: 0 }), column: { alpha: 0.8 } },
        800: { column: { alpha: 0, scaleX: 0.7, scaleY: 1.1 } },
      }),
    },
  )
}

/** A shot has struck. */
function hit(): SkeletonSource {
  const { parts, steps } = burst(stars(5, 12), 34, 0, 40, 260)
  return once(
    { bang: { svg: icon('collision', 46), alpha: 0 }, ...parts },
    {
      length: 320,
      steps: together(steps, {
        0: { bang: round(0.3, { alpha: 1, turn: -20 }) },
        90: { bang: round(1.15, { alpha: 1, turn: 0 }) },
        240: { bang: round(0.9, { alpha: 0, turn: 12 }) },
      }),
    },
  )
}

/** Links seen from the front and from the side in turn, across a middle. */
function chain(turn: number): string {
  const links = [-33, -22, -11, 0, 11, 22, 33].map((x, i) => {
    const [rx, ry, width] = i % 2 ? [8, 1.5, 5] : [7.5, 5, 4]
    const link = (stroke: string, more: number) =>
      `<ellipse cx="${x}" rx="${rx}" ry="${ry}" fill="none" stroke="${stroke}" stroke-width="${width + more}"/>`
    return link('#4a4a66', 3) + link(i % 2 ? '#b9b6cc' : '#d9d6e6', 0)
  })
  return `<g transform="rotate(${turn})">${links.join('')}</g>`
}

/** Chains fall around a piece, hold it, and break. */
const lock = (): SkeletonSource => ({
  parts: {
    smoke: { svg: puff(), alpha: 0 },
    chains: { svg: chain(-32) + chain(32) },
    lock: { y: 4, svg: icon('locked', 34) },
  },
  animations: {
    start: {
      length: 420,
      steps: {
        0: { chains: round(1.8, { alpha: 0, turn: -60 }), lock: { alpha: 0, y: -60 } },
        180: { ease: 'quadIn', chains: round(0.9, { alpha: 1, turn: 0 }), lock: { alpha: 0, y: -50 } },
        300: { ease: 'quadIn', lock: { alpha: 1, y: 0, scaleX: 1.2, scaleY: 0.8 } },
      },
    },
    loop: {
      length: 1200,
      sways: { lock: { turn: [-7, 7] }, chains: { scaleX: [1, 1.03], scaleY: [1, 1.03] } },
    },
    end: {
      length: 460,
      steps: {
        0: { smoke: round(0.4, { alpha: 0 }) },
        120: { smoke: round(0.9, { alpha: 0.9 }), lock: { alpha: 1, turn: 14, y: 2 } },
        300: { chains: round(1.6, { alpha: 0, turn: 40 }) },
        460: { smoke: round(1.4, { alpha: 0 }), lock: { alpha: 0, y: 40, turn: 80 }, chains: { alpha: 0 } },
      },
    },
  },
})

export const beams = (count: number, reach: number): string => {
  return `<defs><radialGradient id="beam" gradientUnits="userSpaceOnUse" r="${reach}" cx="0" cy="0"><stop offset="0" stop-color="#fff6c9" stop-opacity=".95"/><stop offset=".5" stop-color="#ffd95e" stop-opacity=".55"/><stop offset="1" stop-color="#ffc53a" stop-opacity="0"/></radialGradient></defs><path d="${beamPath(0, 0, reach, count)}" fill="url(#beam)"/>`
}

/** Light that turns behind a prize. */
const shine = (): SkeletonSource =>
  once(
    { rays: { svg: beams(12, 84) }, light: { svg: glow('#ffd95e') } },
    {
      length: 6000,
      steps: { 0: { rays: { turn: 0 } }, 6000: { ease: 'linear', rays: { turn: 90 } } },
      sways: { light: { scaleX: [0.9, 1.05, 0, 4], scaleY: [0.9, 1.05, 0, 4], alpha: [0.6, 0.9, 0, 4] } },
    },
  )

/** A finger that shows where to tap. */
const finger = (): SkeletonSource =>
  once(
    {
      wave: { svg: `<circle r="30" fill="none" stroke="#fff" stroke-width="7"/>`, alpha: 0 },
      hand: {
        svg: cutout({ icon: 'backhand-index-pointing-up', joint: [13, 2.5], size: 78, turn: -24 }),
      },
    },
    {
      length: 1000,
      steps: {
        0: { hand: round(1.08, { x: 12, y: 16 }) },
        330: { hand: round(0.94, { x: 0, y: 0 }), wave: round(0.2, { alpha: 0 }) },
        360: { wave: round(0.3, { alpha: 0.95 }) },
        480: { hand: round(0.94, { x: 0, y: 0 }) },
        820: { wave: round(1.5, { alpha: 0 }) },
        1000: { hand: round(1.08, { x: 12, y: 16 }) },
      },
    },
  )

/** Two swords that draw back and clash, on the button of versus battles. */
function versus(): SkeletonSource {
  const { parts, steps } = burst(stars(5, 14), 46, -8, 700, 460)
  const sword = (flip: boolean): string => `<g transform="scale(${flip ? -1 : 1} 1) rotate(42)">${blade}</g>`
  const apart = (turn: number): Step => ({ left: { turn: -turn }, right: { turn } })
  return once(
    { left: { x: -22, y: 22, svg: sword(false) }, right: { x: 22, y: 22, svg: sword(true) }, ...parts },
    {
      length: 2600,
      steps: together(steps, {
        560: apart(30),
        690: { ease: 'quadIn', ...apart(-6) },
        900: { ease: 'backOut', ...apart(0) },
      }),
    },
  )
}

/** Points upwards from its grip. */
export const blade = `<g stroke="${colours.night}" stroke-width="6" stroke-linejoin="round" paint-order="stroke"><path d="M-7-10V-66L0-78 7-66V-10z" fill="#f4f8ff"/><path d="M0-10V-78L7-66V-10z" fill="#aebfe0" stroke="none"/><rect x="-3.5" y="-8" width="7" height="19" fill="#8a5a35"/><circle cy="13" r="4.5" fill="${tints.red[1]}"/><rect x="-15" y="-13" width="30" height="7" rx="3.5" fill="${tints.red[1]}"/></g>`

const ribbon = `<defs><linearGradient id="red" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#ff7a68"/><stop offset=".5" stop-color="${tints.red[1]}"/><stop offset="1" stop-color="#c2303a"/></linearGradient></defs>
<path d="M-212 8 -150-2V62L-212 70 -192 39z M212 8 150-2V62L212 70 192 39z" fill="${tints.red[2]}" stroke="${colours.night}" stroke-width="5" stroke-linejoin="round"/>
<path d="M-170-34Q0-58 170-34V36Q0 12-170 36z" fill="url(#red)" stroke="${colours.night}" stroke-width="5" stroke-linejoin="round"/>
<path d="M-162-26Q0-49 162-26M-162 25Q0 2 162 25" fill="none" stroke="#ffe07a" stroke-width="4"/>`

const title = (text: string, size: number, latin = false): string => {
  const path = letters(text, 0, size * 0.32, size, { middle: true, face: latin ? 'latin' : 'chinese' })
  return `<path d="${path}" transform="translate(0 3)" fill="${colours.night}" stroke="${colours.night}" stroke-width="10" stroke-linejoin="round"/><path d="${path}" fill="#fff6d8" stroke="${colours.night}" stroke-width="9" stroke-linejoin="round" paint-order="stroke"/>`
}

const confetti = ['#ff6f91', '#ffd23e', '#5fe04c', '#5aa2ff', '#c98bff', '#ff9a1f'].flatMap(colour => [
  `<rect x="-9" y="-5" width="18" height="11" rx="2" fill="${colour}"/>`,
  `<circle r="7" fill="${colour}"/>`,
])

/** Something was won: the ribbon rolls out over confetti, and the light behind it goes on turning. */
function congratulations(words: string): SkeletonSource {
  const { parts, steps } = burst(confetti, 190, -20, 200, 900)
  return {
    reach: 230,
    parts: {
      rays: { y: -14, svg: beams(14, 200), alpha: 0 },
      ...parts,
      ribbon: { svg: ribbon },
      star: { y: -62, svg: icon('glowing-star', 84) },
      words: { y: -9, svg: words },
    },
    animations: {
      play: {
        length: 9200,
        again: 1200,
        steps: together(steps, {
          0: {
            ribbon: { scaleX: 0.1, scaleY: 0.6, alpha: 0 },
            words: round(0.2, { alpha: 0 }),
            star: round(0, { turn: -140 }),
            rays: round(0.3, { alpha: 0, turn: 0 }),
          },
          120: { ribbon: { alpha: 1 } },
          260: { ease: 'backOut', ribbon: { scaleX: 1, scaleY: 1 }, words: { alpha: 0 } },
          400: { words: round(1.2, { alpha: 1 }), star: round(0) },
          520: { words: round(1) },
          700: { ease: 'backOut', star: round(1, { turn: 0 }), rays: round(1, { alpha: 1 }) },
          1200: { ease: 'linear', rays: { turn: 20 } },
          9200: {
            ease: 'linear',
            ribbon: { alpha: 1 },
            rays: round(1, { alpha: 1, turn: 20 + 360 }),
          },
        }),
      },
    },
  }
}

/** A cup springs up through confetti, and goes on shining. */
function victory(): SkeletonSource {
  const { parts, steps } = burst([...confetti, ...stars(6, 34)], 270, -10, 220, 1100)
  const twinkle = (name: string, at: number): Record<number, Step> => ({
    [at]: { [name]: round(0, { turn: 0 }) },
    [at + 300]: { [name]: round(1, { turn: 20 }) },
    [at + 700]: { [name]: round(0, { turn: 40 }) },
  })
  return {
    reach: 300,
    parts: {
      rays: { svg: beams(12, 190), alpha: 0 },
      ...parts,
      cup: { y: 96, svg: cutout({ icon: 'trophy', joint: [16, 30], size: 208 }) },
      left: { x: -78, y: -52, svg: icon('sparkles', 52) },
      right: { x: 74, y: 6, svg: icon('sparkles', 44) },
    },
    animations: {
      play: {
        length: 4400,
        again: 1400,
        steps: [twinkle('left', 1500), twinkle('right', 2900), steps].reduce(together, {
          0: { cup: round(0), left: round(0), right: round(0), rays: round(0.3, { alpha: 0, turn: 0 }) },
          280: { ease: 'quadOut', cup: { scaleX: 0.92, scaleY: 1.14 } },
          420: { cup: { scaleX: 1.1, scaleY: 0.92 } },
          600: { cup: round(1), rays: round(1, { alpha: 1 }) },
          1400: { ease: 'linear', cup: round(1), rays: { turn: 14 } },
          2700: { cup: round(1.04) },
          4400: { ease: 'linear', cup: round(1), rays: round(1, { alpha: 1, turn: 14 + 30 }) },
        }),
      },
    },
  }
}

const plaster = `<g transform="rotate(-38)" stroke="#b9793f" stroke-width="3"><rect x="-48" y="-17" width="96" height="34" rx="16" fill="#ffd3a1"/><rect x="-17" y="-17" width="34" height="34" fill="#fff0dc"/></g>`

/** A shield that has taken a blow gets a plaster, and is ready again. */
const defeat = (): SkeletonSource => ({
  reach: 140,
  parts: {
    shield: { svg: icon('shield', 196) },
    plaster: { x: 10, y: -10, svg: plaster },
  },
  animations: {
    play: {
      length: 3600,
      again: 1000,
      steps: {
        0: { shield: { alpha: 0, y: -70, turn: -16 }, plaster: round(2, { alpha: 0 }) },
        280: { ease: 'quadIn', shield: { alpha: 1, y: 0, turn: 8 } },
        520: { shield: { turn: -4 }, plaster: round(2, { alpha: 0 }) },
        760: { ease: 'backOut', shield: { turn: 0 }, plaster: round(1, { alpha: 1 }) },
        1000: { shield: { y: 0 }, plaster: { y: 0 } },
        2300: { shield: { y: -8 }, plaster: { y: -8 } },
      },
    },
  },
})

/** Rings of light that spread behind the player's statue. */
function wave(): SkeletonSource {
  const svg = `<circle r="30" fill="none" stroke="${tints.gold[0]}" stroke-width="5"/>`
  const spread = (name: string, at: number): Record<number, Step> => ({
    [at]: { [name]: round(0.5, { alpha: 0 }) },
    [at + 300]: { [name]: round(0.8, { alpha: 0.9 }) },
    [at + 1300]: { ease: 'quadOut', [name]: round(1.35, { alpha: 0 }) },
  })
  return once(
    { near: { svg, alpha: 0 }, far: { svg, alpha: 0 } },
    { length: 3200, steps: together(spread('near', 0), spread('far', 500)) },
  )
}

/** By the names of their files. */
export const effects = {
  born,
  canMerge,
  merge,
  triumph,
  glory,
  crowned,
  joy,
  rivalsHeart,
  levelUp,
  hit,
  lock,
  shine,
  /** Soon gone, since the next countdown begins at once. */
  timeUp: shower('star', 7, 62, { size: 20 }),
  finger,
  versus,
  wave,
  victory,
  defeat,
  congratulations: () => congratulations(title('恭喜获得', 58)),
  congratulationsEn: () => congratulations(title('Congratulations!', 42, true)),
} satisfies Record<string, () => SkeletonSource>
