import type { Picture } from '#views'
import { glow } from './art/backgrounds'
import { type Island, islandIn, type Look, sharedIsland } from './art/battlefield'
import bursts from './art/bursts'
import { chestBody, chestLid, chestLooks } from './art/chests'
import { thing } from './art/cutout'
import { fitted } from './art/fitted'
import { place } from './art/icons'
import { letters } from './art/letters'
import { BADGE, levelBadge, squareLight } from './art/pieces'
import { faded, moved } from './art/strokes'
import { apart, gradient, inset, inside, picture, rect } from './art/svg'
import { outlined } from './art/titles'
import type { HeroName } from './heroes'
import { bosses } from './skeletons/bosses'
import { figureOf, standing, standingMonster } from './skeletons/standing'
import { theme } from './theme'

/** Moments of a battle on a small island: the pictures of the fight guide. */

const WIDTH = 520
const HEIGHT = 400
const { colours, tints } = theme

type Spot = readonly [x: number, y: number]

const SQUARE = { width: 92, height: 88 }
const look: Look = { grass: ['#a6e37c', '#6cc061'], way: '#f4dca8', soil: '#94603a' }

const squaresAt = (spots: readonly Spot[]) => spots.map(([x, y]) => ({ x, y, ...SQUARE }))

/** Two rows of three, and a way around them. */
const SQUARES: readonly Spot[] = [130, 236].flatMap(y => [110, 214, 318].map((x): Spot => [x, y]))
const own = (): Picture =>
  islandIn(look, 'guide', {
    width: WIDTH,
    height: HEIGHT,
    way: [
      [56, 340],
      [56, 62],
      [464, 62],
      [464, 340],
    ],
    lawn: { x: 96, y: 104, width: 328, height: 250 },
    squares: squaresAt(SQUARES),
    home: [464, 330],
    things: [],
  } satisfies Island)

/** Two rows of two for each partner, and the way that they guard together. */
const PARTNERS: readonly Spot[] = [140, 240].flatMap(y => [26, 124, 304, 402].map((x): Spot => [x, y]))
const shared = (): Picture =>
  sharedIsland('guide-shared', look, {
    width: WIDTH,
    height: HEIGHT,
    ways: [
      [
        [40, 76],
        [260, 76],
        [260, 330],
      ],
      [
        [480, 76],
        [260, 76],
        [260, 330],
      ],
    ],
    lawns: [18, 296].map(x => ({ x, y: 128, width: 206, height: 212 })),
    homes: [[260, 330]],
    squares: squaresAt(PARTNERS),
    things: [],
  })

const SCALE = 0.88

const piece = ([x, y]: Spot, name: HeroName, level = 1): string => {
  const left = x - 3
  const foot = y + SQUARE.height
  return (
    moved(standing(name), x + SQUARE.width / 2, foot - 16, SCALE) +
    inside(levelBadge(level), left, foot - 15) +
    number(String(level), left + BADGE.height / 2, foot + 5, 18)
  )
}

const line = (spots: readonly Spot[], names: readonly HeroName[], level?: number): string =>
  names.map((name, at) => piece(spots[at], name, level)).join('')

/** A light on a square, under whoever stands there. */
const lit = ([x, y]: Spot, colour: string = tints.gold[0]): string =>
  inside(squareLight(colour), x - 6, y - 8, 0.96)

const foe = (name: Parameters<typeof standingMonster>[0], x: number, y: number): string =>
  moved(standingMonster(name), x, y, 1.1)

const number = (text: string, x: number, y: number, size: number, colour: string = colours.white): string =>
  outlined(letters(text, x, y, size, { face: 'latin', middle: true }), Math.ceil(size / 8), colour)

/** As large as the way above the squares has room for. */
const lord = (name: keyof typeof bosses): string =>
  moved(fitted(figureOf(bosses[name], 'boss'), 102, 1), 262, 110)

/** Energy: what something costs, or what is left. */
function energy(amount: number, [x, y]: Spot): string {
  const box = { x: x - 49, y: y - 24, width: 98, height: 48, radius: 20 }
  return (
    rect({ ...box, y: box.y + 3 }, colours.nightDeep) +
    rect(box, colours.night) +
    rect(inset(box, 3), tints.green[1]) +
    place('high-voltage', x - 47, y - 17, 34) +
    number(String(amount), x + 16, y + 10, 27)
  )
}

/** The way of a shot, or of a finger. */
const shot = (from: Spot, over: Spot, to: Spot, colour: string = colours.white): string =>
  `<path d="M${from}Q${over} ${to}" fill="none" stroke="${colour}" stroke-width="8" stroke-linecap="round" stroke-dasharray="1 15"/>`

const arrowUp = ([x, y]: Spot): string =>
  `<path d="M${x} ${y}l21 23h-11v19h-20v-19h-11z" fill="${tints.gold[0]}" stroke="${colours.night}" stroke-width="4" stroke-linejoin="round"/>`

const arrowRight = (x: number, y: number): string => moved(arrowUp([0, 0]), x, y, 0.8, 90)

const [a1, a2, a3, b1, b2, b3] = SQUARES

/** In the order of the guide's pages. */
const moments = [
  // Two partners: one slows, one strikes.
  () => [
    inside(shared(), 0, 0),
    foe('goblin', 112, 100) + moved(faded(thing('ice', 76), 0.7), 112, 74),
    foe('ogre', 196, 100) + moved(faded(thing('ice', 84), 0.7), 196, 72),
    foe('pumpkin', 336, 100) + moved(bursts.explosion(0.3), 350, 60, 0.6),
    number('-512', 404, 60, 38, tints.gold[0]),
    line(PARTNERS, ['penguin', 'lich'], 2) + piece(PARTNERS[4], 'penguin'),
    piece(PARTNERS[2], 'wizard', 3) + piece(PARTNERS[3], 'ninja', 2) + piece(PARTNERS[7], 'wizard'),
  ],
  // A full board before anything is merged.
  () => [
    inside(own(), 0, 0),
    foe('mushroom', 150, 90) + foe('mushroom', 56, 220),
    lit(b3),
    line(SQUARES, ['wizard', 'ninja', 'elf', 'ninja', 'princess', 'wizard']),
    place('sparkles', 380, 220, 44),
  ],
  // The further the waves, the nearer the chest.
  () => [
    inside(own(), 0, 0),
    line(SQUARES, ['king', 'wizard', 'elf'], 3) + line([b1, b2], ['ninja', 'princess'], 4),
    foe('bat', 56, 160) + foe('ghost', 210, 92),
    ...(
      [
        [10, 56, 236],
        [20, 130, 66],
        [30, 300, 66],
      ] as const
    ).map(([wave, x, y]) => flag(wave, x, y)),
    inside(glow(), 356, 212, 1.2),
    moved(chestBody(chestLooks.battle) + apart(chestLid(chestLooks.battle), 'lid'), 452, 344, 0.58),
  ],
  // Each summon costs more.
  () => [
    inside(own(), 0, 0),
    lit(a1) + lit(a2) + lit(a3),
    line(SQUARES, ['elf', 'princess', 'ninja']),
    ...[10, 20, 30].map((cost, at) => {
      const x = SQUARES[at][0] + SQUARE.width / 2
      return arrowUp([x, 232]) + energy(cost, [x, 302])
    }),
  ],
  // Two of a kind become one that is stronger.
  () => [
    inside(own(), 0, 0),
    lit(a2, tints.blue[0]),
    piece(a1, 'ninja', 2) + piece(a2, 'ninja', 2),
    shot([156, 234], [208, 262], [262, 234]),
    place('backhand-index-pointing-up', 232, 206, 62),
    lit(b3) + piece(b3, 'vampire', 3) + place('sparkles', 392, 216, 44),
    arrowRight(308, 282),
  ],
  // Energy goes to whom there are most of.
  () => [
    inside(own(), 0, 0),
    [a1, a3, b1, b2].map(spot => lit(spot)).join(''),
    line(SQUARES, ['elf', 'king', 'elf', 'elf', 'elf'], 2),
    [a1, a3, b1, b2].map(([x, y]) => arrowUp([x + 76, y - 8])).join(''),
    energy(100, [364, 282]),
  ],
  // What a boss ruins is replaced.
  () => [
    inside(own(), 0, 0),
    lord('demonLord'),
    line(SQUARES, ['wizard'], 3) + piece(a3, 'elf', 3) + piece(b1, 'king', 2) + piece(b3, 'ninja', 2),
    moved(bursts.explosion(0.45), a2[0] + 46, a2[1] + 46, 1),
    lit(b2) + piece(b2, 'princess'),
    energy(300, [b2[0] + 46, 350]),
  ],
  // Held up, a boss stays under fire.
  () => [
    inside(own(), 0, 0),
    lord('trollChief'),
    moved(faded(thing('ice', 112), 0.4), 262, 62),
    shot([184, 146], [196, 96], [226, 82], '#5fc6ff') + shot([364, 146], [350, 96], [300, 82], '#5fc6ff'),
    line(SQUARES, ['penguin', 'wizard', 'lich', 'elf', 'ninja', 'gunner'], 3),
    number('-980', 392, 70, 38, tints.gold[0]) + number('-640', 130, 60, 32),
  ],
] as const

const flag = (wave: number, x: number, y: number): string => {
  const box = { x: x - 34, y: y - 20, width: 68, height: 40, radius: 14 }
  return rect(box, colours.night) + rect(inset(box, 3), tints.blue[1]) + number(String(wave), x, y + 10, 28)
}

/** In a frame, on the water. */
export function guideScene(at: number): Picture {
  const frame = { x: 0, y: 0, width: WIDTH, height: HEIGHT, radius: 26 }
  return picture(
    `guide-scene-${at}`,
    WIDTH,
    HEIGHT,
    [
      `<defs>${gradient('lake', '#8fe0ff', '#3a9be0')}<clipPath id="frame">${rect(inset(frame, 4), '#000')}</clipPath></defs>`,
      rect(frame, colours.night),
      `<g clip-path="url(#frame)">${rect(frame, 'url(#lake)')}${moments[at]().join('')}</g>`,
    ].join(''),
  )
}
