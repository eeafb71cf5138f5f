import { type ChestName, wholeChest } from './chests'
import { cutStone } from './cutStone'
import { dyer } from './dye'
import { iconOf } from './emoji'
import { dot, line, painted, rounded, spiky } from './lit'
import { heart, moved } from './strokes'
import { apart, lighter } from './svg'

const inTonesOf = (colour: string, drawing: string): string => dyer(drawing, colour)(drawing)

/** A drawing of any name around a point, in its own colours or in tones of another one. */
function sign(name: string, size: number, { x = 0, y = 0, colour = '' } = {}): string {
  const drawing = colour ? inTonesOf(colour, drawingOf(name)) : drawingOf(name)
  return moved(apart(drawing, name), x - size / 2, y - size / 2, size / 32)
}

/** An icon in another colour, where its own can't be seen on a button or belongs to another thing. */
const dyed = (colour: string, name: string): string => moved(inTonesOf(colour, iconOf(name)), -32, -32, 2)

/** They have the skin of the painted faces. */
const hands = ['handshake', 'flexed-biceps', 'backhand-index-pointing-up', 'backhand-index-pointing-left']

// Things of one kind look alike, and bear a sign each.

const coin = (colour: string, name: string): string =>
  dot(0, 0, 31, '#ffc445') + dot(0, 0, 25.5, colour) + sign(name, 38, { colour: lighter(colour, 0.75) })

const gem = (colour: string, name: string): string =>
  painted('M-13-29H13L29-13V13L13 29H-13L-29 13V-13z', colour) +
  painted('M-10-22H10L22-10V10L10 22H-10L-22 10V-10z', lighter(colour, 0.15)) +
  sign(name, 36, { colour: lighter(colour, 0.85) })

const seal = (colour: string, name: string): string =>
  painted(spiky(0, 0, 14, 32, 27), colour) + dot(0, 0, 23, lighter(colour, 0.6)) + sign(name, 38)

const ticket = (colour: string, name: string): string =>
  painted('M-32-24H32V-6A6 6 0 0 0 32 6V24H-32V6A6 6 0 0 0-32-6z', colour) +
  painted('M-20-20H20V20H-20z', '#fff6e0') +
  sign(name, 38)

const stone = (colour: string): string =>
  rounded('M-16-24L6-29 24-17 29 6 17 25-9 28-27 14-28-9z', colour) +
  '<path d="M-16-24L6-29 24-17 8-11-12-13zM-28-9L-16-24-12-13-18 5z" fill="#fff" fill-opacity=".25"/>'

const rune = (colour: string, name: string): string =>
  stone(colour) + sign(name, 38, { colour: lighter(colour, 0.8) })

/** A heap of powder, with the thing that it was ground from. */
const dust = (colour: string, name: string): string =>
  painted('M-32 21C-20 14-12-18 0-18S20 14 32 21C36 32-36 32-32 21z', colour) +
  painted(
    spiky(-20, -8, 4, 9, 3) + spiky(21, -14, 4, 11, 3.5) + spiky(-3, -26, 4, 6, 2),
    lighter(colour, 0.6),
  ) +
  sign(name, 30, { y: 11 })

const chest = (look: ChestName, name: string): string =>
  moved(wholeChest(look), 0, 29, 0.36) + sign(name, 32, { x: 17, y: 15 })

/** A part of a thing, which is put together from many. */
const shard = (name: string): string =>
  sign(name, 50, { x: 6, y: 6 }) + sign('puzzle-piece', 30, { x: -17, y: -17 })

const core = (colour: string): string =>
  dot(0, 0, 31, lighter(colour, 0.75)) +
  rounded('M-26 0A26 26 0 0 1 26 0 26 26 0 0 1-26 0z', colour) +
  painted(spiky(0, 1, 5, 18, 8), '#fff6c0')

const bean = (colour: string): string =>
  rounded('M-17 3C-18-13 16-14 17 3 17 14 6 14 3 8 1 5-1 5-3 8-6 14-17 14-17 3z', colour) +
  '<path d="M-11 0C-10-5-6-6-2-6" fill="none" stroke="#fff" stroke-opacity=".7" stroke-width="3.5" stroke-linecap="round"/>'

const mask =
  'M0-8C12-12 22-14 32-12 33 8 26 24 13 24 6 24 4 15 0 15S-6 24-13 24C-26 24-33 8-32-12-22-14-12-12 0-8z'

const gems = {
  'rose-gem': ['#e8407a', 'rose'],
  'jade-heart': ['#22a860', 'green-heart'],
  'tide-gem': ['#1490b8', 'water-wave'],
  'ember-gem': ['#f0501e', 'fire'],
  'time-gem': ['#2f6fe8', 'hourglass-done'],
  'crescent-gem': ['#3a3fb8', 'crescent-moon'],
  'sunrise-gem': ['#f08a1e', 'sun'],
  'full-moon-gem': ['#5a6f98', 'full-moon'],
  'halo-gem': ['#9a4ae0', 'ringed-planet'],
  'triumph-gem': ['#c8981a', 'trophy'],
}

/**
 * Drawings of things that have no fitting icon, each around its middle, 64 wide and high. Rows and views use their names as they
 * use those of icons.
 */
const ownDrawings: Readonly<Record<string, () => string>> = {
  'guild-coin': () => coin('#2fb868', 'shield'),
  'league-coin': () => coin('#3f86f5', 'crown'),
  'mythic-coin': () => coin('#8f4ae0', 'crescent-moon'),
  'lucky-coin': () => coin('#14a5b4', 'star'),
  'wishing-coin': () => coin('#ee5a9a', 'droplet'),
  'live-coin': () => coin('#f0455a', 'television'),
  'honour-coin': () => coin('#e8801e', 'reminder-ribbon'),
  'ancient-coin': () => coin('#8a6a3a', 'four-leaf-clover'),
  'blessing-token': () => coin('#d8322e', 'money-bag'),

  'legend-mark': () => seal('#8f4ae0', 'crown'),
  'welcome-badge': () => seal('#f0642e', 'carousel-horse'),

  'arena-ticket': () => ticket('#3f86f5', 'stadium'),
  'vault-ticket': () => ticket('#8f4ae0', 'locked'),
  'sweep-ticket': () => ticket('#2fb868', 'broom'),
  'snow-ticket': () => ticket('#39b0f0', 'snowflake'),
  'petal-ticket': () => ticket('#ff7fae', 'cherry-blossom'),
  'duel-ticket': () => ticket('#ffb92e', 'boxing-glove'),
  'guess-ticket': () => ticket('#14a5b4', 'crystal-ball'),
  'ad-ticket': () => ticket('#f0455a', 'clapper-board'),
  'gem-ticket': () => ticket('#ee5a9a', 'legend-gem'),
  'rune-ticket': () => ticket('#2f6fe8', 'rune-stone'),

  ...Object.fromEntries(
    Object.entries(gems).flatMap(([name, [colour, drawing]]) => [
      [name, () => gem(colour, drawing)],
      [`${name}-shard`, () => shard(name)],
    ]),
  ),
  'legend-gem': () => gem('#b03ad8', 'sparkles'),

  'key-shard': () => shard('old-key'),
  'relic-shard': () => shard('fleur-de-lis'),
  'chest-shard': () => shard('golden-chest'),

  'gem-dust': () => dust('#8fe0ff', 'legend-gem'),
  'bright-gem-dust': () => dust('#fff08a', 'legend-gem'),
  'radiant-gem-dust': () => dust('#ffb0f0', 'legend-gem'),
  'rune-dust': () => dust('#9af0c8', 'rune-stone'),
  'artifact-dust': () => dust('#e8b070', 'amphora'),
  'star-sand': () => dust('#ffe0a0', 'star'),

  'epic-core': () => core('#a45cf0'),
  'legend-core': () => core('#ff9a1e'),
  'mythic-core': () => core('#f0325a'),

  'golden-chest': () => moved(wholeChest('golden'), 0, 29, 0.36),
  'guild-box': () => chest('silver', 'guild-coin'),
  'guild-chest': () => chest('magic', 'guild-coin'),
  'guild-hoard': () => chest('royal', 'guild-coin'),
  'wooden-patrol-box': () => chest('wooden', 'compass'),
  'silver-patrol-box': () => chest('silver', 'compass'),
  'golden-patrol-box': () => chest('golden', 'compass'),

  'evolution-stone': () => stone('#27b8a8') + line('M-11 4L0-8 11 4M-11 17L0 5 11 17', 6, '#f2ffd0'),
  'chaos-stone': () =>
    stone('#6a3fc0') + line('M1 1C-3-4 6-9 10-2 14 8 2 15-6 10-17 3-13-13 0-15', 5.5, '#ff9ae0'),
  'rune-stone': () => moved(cutStone(6, '#9a4ff0'), -32, -31, 0.5) + sign('fire', 28),
  'dawn-rune': () => rune('#c8463a', 'sun'),
  'sprout-rune': () => rune('#2f8a4a', 'seedling'),
  'summit-rune': () => rune('#4a5f98', 'snow-capped-mountain'),
  'rune-essence': () =>
    painted('M0-32C10-16 24-4 24 9A24 23 0 0 1-24 9C-24-4-10-16 0-32z', '#8f4ae0') +
    sign('rune-stone', 34, { y: 9 }),

  ...Object.fromEntries(hands.map(name => [name, () => dyed('#f2b07a', name)])),
  'red-knot': () => dyed('#f0453f', 'knot'),
  'golden-wand': () => dyed('#ffdf8c', 'magic-wand'),
  'divine-feather': () => dyed('#fff0b0', 'feather'),
  'lucky-bag': () => dyed('#f0453f', 'money-bag'),

  'gold-mask': () =>
    painted('M-6-6C-24-12-30-22-28-30-14-30-4-20 0-8z', '#a45cf0') +
    painted('M6-6C24-12 30-22 28-30 14-30 4-20 0-8z', '#a45cf0') +
    painted('M0-4C-11-16-8-26 0-32 8-26 11-16 0-4z', '#ff5f9e') +
    painted(mask, '#fff4c4') +
    moved(painted(mask, '#ffb92e'), 0, 0.3, 0.88) +
    painted('M5 6C9-4 20-6 26-3 24 9 11 13 5 6zM-5 6C-9-4-20-6-26-3-24 9-11 13-5 6z', '#3d2433') +
    dot(0, -5, 4.5, '#f0284c'),
  'rainbow-beans': () =>
    moved(bean('#a45cf0'), -12, -15, 1, -50) +
    moved(bean('#ff5f9e'), 14, -13, 1.05, 35) +
    moved(bean('#2fc4b0'), 17, 14, 1, 75) +
    moved(bean('#ff9a2e'), -9, 14, 1.15, -15),
  'rainbow-clover': () =>
    line('M0-4C2 12 6 22 14 29', 5, '#2f9a48') +
    ['#ff5f7e', '#ffb92e', '#3fa0ff', '#a45cf0']
      .map((colour, at) => moved(moved(heart(colour), 0, -12.5, 1.35), 0, -4, 1, 45 + 90 * at))
      .join(''),
}

/** The strokes of any drawing, our own or an icon, 32 wide and high. */
export function drawingOf(name: string): string {
  const own = ownDrawings[name]
  return own ? `<g transform="translate(16 16) scale(.5)">${own()}</g>` : iconOf(name)
}
