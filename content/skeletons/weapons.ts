import { type Cutout, cutout } from '../art/cutout'

/** How its owner attacks with it. */
export type Style = 'swing' | 'cast' | 'shoot' | 'draw' | 'punch' | 'throw' | 'breathe'

interface Weapon {
  style: Style
  /** Around the grip, as it is held at rest. */
  svg: () => string
  /** Where shots leave, seen from the grip. */
  tip: readonly [x: number, y: number]
}

const held = (style: Style, tip: Weapon['tip'], look: Cutout): Weapon => ({
  style,
  tip,
  svg: () => cutout(look),
})

/** Something that hovers over the open hand. */
const hovering = (icon: string, size = 28): Weapon =>
  held('cast', [8, -22], { icon, joint: [16 - 256 / size, 16 + 640 / size], size })

const inHand = (icon: string): Weapon => held('throw', [10, -14], { icon, joint: [12, 24], size: 34 })

const cudgel = `<g transform="rotate(22)"><rect x="-3" y="-52" width="6" height="72" rx="2" fill="#d8344a"/><rect x="-4" y="-54" width="8" height="12" rx="2" fill="#ffcf3e"/><rect x="-4" y="10" width="8" height="12" rx="2" fill="#ffcf3e"/></g>`

const katana = `<defs><linearGradient id="blade" x1="0" x2="1" y1="0" y2="0"><stop offset="0" stop-color="#f7f5ff"/><stop offset=".5" stop-color="#cfc9e0"/><stop offset="1" stop-color="#9a93b5"/></linearGradient></defs>
<g transform="rotate(28)"><path d="M-2.6 -8C-2.8 -28 -1 -42 5.5 -52 6 -40 4.5 -24 3 -8z" fill="url(#blade)"/><rect x="-2.4" y="-6" width="5" height="17" rx="2.4" fill="#3d3352"/><path d="M-2.4 -1l5 3M-2.4 4l5 3" stroke="#e2475a" stroke-width="1.8"/><rect x="-6.5" y="-9" width="13" height="4" rx="2" fill="#ffbd3a"/></g>`

export const weapons = {
  staff: held('cast', [0, -44], { icon: 'man-mage', joint: [27.4, 20], size: 96, strokes: [[50, 54]] }),
  wand: held('cast', [20, -22], {
    icon: 'magic-wand',
    joint: [6.5, 26.5],
    size: 42,
    strokes: [
      [0, 1],
      [13, 20],
    ],
  }),
  katana: { style: 'swing', tip: [24, -40], svg: () => katana },
  sword: held('swing', [18, -34], { icon: 'dagger', joint: [22, 10], size: 54, turn: 162 }),
  axe: held('swing', [14, -36], { icon: 'axe', joint: [21, 19], size: 62, turn: -10, flip: true }),
  hammer: held('swing', [14, -34], { icon: 'hammer', joint: [23.5, 22.5], size: 58, turn: 62 }),
  pistol: held('shoot', [28, -12], { icon: 'water-pistol', joint: [25, 23], size: 48, flip: true }),
  rocket: held('shoot', [30, -12], { icon: 'rocket', joint: [13, 21], size: 52, turn: 45 }),
  bow: held('draw', [20, 0], {
    icon: 'bow-and-arrow',
    joint: [19.5, 12.5],
    size: 50,
    turn: 45,
    strokes: [
      [1, 4],
      [7, 8],
      [11, 12],
    ],
  }),
  boomerang: held('throw', [14, -14], { icon: 'boomerang', joint: [26, 25], size: 38, flip: true }),
  gloves: held('punch', [14, 0], { icon: 'boxing-glove', joint: [15, 20], size: 34, turn: 20 }),
  rocks: held('punch', [16, 0], { icon: 'rock', joint: [16, 17], size: 36 }),
  wind: hovering('cyclone'),
  frost: hovering('snowflake', 28),
  heart: hovering('sparkling-heart'),
  blood: hovering('drop-of-blood', 24),
  comet: hovering('comet', 30),
  sun: hovering('sun', 30),
  gear: hovering('gear', 30),
  rainbow: hovering('rainbow', 30),
  yinYang: hovering('yin-yang', 30),
  candle: hovering('candle', 30),
  yarn: hovering('yarn', 30),
  hourglass: hovering('hourglass-done', 30),
  scales: hovering('balance-scale', 30),
  book: hovering('open-book', 30),
  beads: hovering('prayer-beads', 30),
  pill: hovering('pill', 30),
  cards: hovering('joker', 30),
  joystick: hovering('joystick', 30),
  question: hovering('red-question-mark', 30),
  coin: hovering('coin', 30),
  banana: inHand('banana'),
  herb: inHand('herb'),
  present: inHand('wrapped-gift'),
  egg: inHand('egg'),
  bomb: inHand('bomb'),
  drum: inHand('drum'),
  telescope: held('shoot', [30, -14], { icon: 'telescope', joint: [17, 17], size: 46, flip: true }),
  lollipop: held('swing', [14, -26], { icon: 'lollipop', joint: [26, 26], size: 46, flip: true }),
  trident: held('swing', [10, -40], { icon: 'trident-emblem', joint: [16, 27], size: 52, turn: 14 }),
  anchor: held('swing', [10, -30], { icon: 'anchor', joint: [16, 6], size: 44, turn: 200 }),
  wrench: held('swing', [16, -26], { icon: 'wrench', joint: [8, 24], size: 42, turn: -15 }),
  bone: held('swing', [14, -24], { icon: 'bone', joint: [11, 21], size: 42, turn: -15 }),
  chopsticks: held('swing', [14, -28], { icon: 'chopsticks', joint: [14, 19], size: 46 }),
  cudgel: { style: 'swing', tip: [20, -44], svg: () => cudgel },
  breath: { style: 'breathe', tip: [34, -22], svg: () => '' },
} satisfies Record<string, Weapon>

export type WeaponName = keyof typeof weapons
