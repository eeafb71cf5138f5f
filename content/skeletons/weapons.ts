import { type Cutout, cutout } from '../art/cutout'
import { line } from '../art/lit'
import * as arms from './arms'
import { bossWeapons } from './bossParts'
import type { HeroLook } from './heroes'

export interface Weapon {
  /** Around the grip, as it is held at rest. */
  svg: (look: HeroLook) => string
  /** Where shots leave, seen from the grip. */
  tip: readonly [x: number, y: number]
  /** Where it hovers, seen from the hand. */
  above?: Place
  /** The other hand has one, too, and neither shows its palm. */
  paired?: boolean
  /** It shoots arrows. */
  strung?: boolean
  /** What comes out of its mouth. */
  breath?: Cutout
  /** How far from their usual places the hands hold it. */
  hold?: Place
  otherHand?: Place
}

type Place = readonly [x: number, y: number]

const held = (tip: Weapon['tip'], look: Cutout): Weapon => ({
  tip,
  svg: () => cutout(look),
})

/** Something that hovers over the open hand, and turns there. */
const hovering = (icon: string, size: number): Weapon => ({
  ...held([14, -18], { icon, joint: [16, 16], size }),
  above: [14, -16],
  hold: [5, 0],
})

const inHand = (icon: string, size: number): Weapon => held([10, -14], { icon, joint: [12, 24], size })

const drawn = (tip: Weapon['tip'], svg: Weapon['svg'], more?: Partial<Weapon>): Weapon => ({
  tip,
  svg,
  ...more,
})

const breathed = (breath: Cutout): Weapon => ({ tip: [34, -22], svg: () => '', breath })

const glove: Cutout = { icon: 'boxing-glove', joint: [15, 20], size: 42, turn: 20 }

/** Long ones need air between them and the head. */
const CLEAR = { hold: [7, 0] } as const

export const weapons = {
  staff: {
    ...held([0, -54], { icon: 'man-mage', joint: [27.4, 20], size: 116, strokes: [[50, 54]] }),
    hold: [16, 0],
  },
  fireStaff: drawn([0, -50], arms.fireStaff, { hold: [20, 0] }),
  ringedStaff: drawn([0, -70], arms.ringedStaff, CLEAR),
  ankh: drawn([0, -70], arms.ankh, CLEAR),
  katana: drawn([26, -50], arms.katana),
  sword: {
    ...held([20, -40], { icon: 'dagger', joint: [22, 10], size: 62, turn: 166 }),
    hold: [6, -4],
  },
  axe: drawn([26, -40], arms.axe, { hold: [2, 0] }),
  greatAxe: drawn([14, -50], arms.greatAxe, { hold: [8, 0] }),
  scythe: drawn([30, -56], arms.scythe, CLEAR),
  glaive: drawn([12, -60], arms.glaive, CLEAR),
  lance: drawn([6, -66], arms.lance, { hold: [19, 0] }),
  mallet: drawn([14, -56], arms.mallet, CLEAR),
  pistol: {
    ...held([32, -14], { icon: 'water-pistol', joint: [25, 23], size: 49, flip: true }),
    hold: [-4, 0],
  },
  crossbow: drawn([46, -10], arms.crossbow),
  rocket: {
    ...held([32, -14], { icon: 'rocket', joint: [13, 21], size: 52, turn: 45 }),
    hold: [0, -10],
  },
  bow: drawn([14, 0], arms.longbow, { strung: true, hold: [14, -6] }),
  boomerang: held([14, -24], { icon: 'boomerang', joint: [26, 25], size: 52, flip: true }),
  gloves: {
    ...held([14, 0], glove),
    paired: true,
    hold: [4, -12],
    otherHand: [14, -10],
  },
  /** Raised in triumph. */
  champion: drawn([14, 0], ({ skin }) => line('M-2 8C-4 18-12 26-20 30', 13, skin) + cutout(glove), {
    paired: true,
    hold: [8, -42],
    otherHand: [-8, -42],
  }),
  rocks: {
    ...held([14, 0], { icon: 'rock', joint: [16, 17], size: 34 }),
    paired: true,
    hold: [14, -34],
    otherHand: [-14, -34],
  },
  drumsticks: drawn([10, -26], arms.drumstick, { paired: true, hold: [10, -16], otherHand: [-10, -16] }),
  wind: drawn([10, -24], arms.tornado, { hold: [5, 0], above: [8, 0] }),
  frost: hovering('snowflake', 40),
  heart: hovering('sparkling-heart', 40),
  goblet: drawn([6, -30], arms.goblet, { hold: [8, 2] }),
  bolt: drawn([12, -30], arms.bolt, CLEAR),
  comet: hovering('comet', 47),
  lyre: drawn([10, -30], arms.lyre, { hold: [2, 8] }),
  gear: { ...hovering('gear', 34), hold: [14, 9] },
  rainbow: drawn([14, -18], arms.rainbow, { hold: [5, 0] }),
  yinYang: drawn([8, -24], arms.yinYang, { ...CLEAR, above: [8, -24] }),
  candelabra: drawn([8, -50], arms.candelabra, { hold: [2, 0] }),
  yarn: drawn([16, -20], arms.yarn, { hold: [6, 0] }),
  hourglass: hovering('hourglass-done', 48),
  scales: hovering('balance-scale', 52),
  book: drawn([14, -26], arms.book, { hold: [6, 0] }),
  pill: hovering('pill', 46),
  cards: drawn([8, -24], arms.cards, { hold: [14, 2] }),
  joystick: { ...hovering('joystick', 40), hold: [0, 4] },
  question: hovering('red-question-mark', 50),
  coin: { ...breathed({ icon: 'coin', joint: [16, 16], size: 30 }), svg: arms.luckyCoin, hold: [6, 0] },
  banana: drawn([14, -30], arms.banana),
  gourd: drawn([10, -30], arms.gourd, { hold: [11, 8] }),
  herb: inHand('herb', 44),
  present: { ...inHand('wrapped-gift', 40), hold: [8, -10] },
  egg: { ...inHand('egg', 34), hold: [2, 12] },
  cannon: drawn([40, -16], arms.cannon, { hold: [-4, 0] }),
  telescope: held([34, -16], { icon: 'telescope', joint: [17, 17], size: 58, flip: true }),
  lollipop: held([14, -36], { icon: 'lollipop', joint: [26, 26], size: 58, flip: true }),
  trident: drawn([6, -66], arms.trident, CLEAR),
  pitchfork: {
    ...held([10, -40], { icon: 'trident-emblem', joint: [16, 27], size: 48, turn: 14 }),
    hold: [14, -2],
  },
  anchor: {
    ...held([10, -36], { icon: 'anchor', joint: [16, 6], size: 52, turn: 190 }),
    hold: [8, -6],
  },
  wrench: held([16, -32], { icon: 'wrench', joint: [8, 24], size: 56, turn: -15 }),
  bone: {
    ...held([14, -30], { icon: 'bone', joint: [11, 21], size: 54, turn: -15 }),
    hold: [14, -4],
  },
  chopsticks: {
    ...held([14, -34], { icon: 'chopsticks', joint: [14, 19], size: 62 }),
    otherHand: [-12, 12],
  },
  cudgel: drawn([26, -54], arms.cudgel, CLEAR),
  breath: breathed({ icon: 'fire', joint: [16, 30], size: 44, turn: 90 }),
  ...bossWeapons,
} satisfies Record<string, Weapon>

export type WeaponName = keyof typeof weapons
