import { STAGE } from '../../src/engine/stageSize'
import { type MapLayer, type MapPicture, type MapSource, tile } from '../../tools/maps/map'
import type { SharedIsland } from '../art/battlefield'
import { grounds, standsByItself } from '../grounds'
import { avatar, otherSquare, ownSquare, read, standing, waters } from '../mapParts'

/**
 * The island of two partners. A way begins beside each board; they meet between the boards and lead to one castle.
 * The halves mirror each other, since each player sees the own board below.
 */
const TOP = 213
const HEIGHT = 836
const MIDDLE = 412
const SQUARE = 92

/** `down` is the direction in which a half lies from the middle. */
const sides = [
  { camp: 1, down: 1 },
  { camp: 2, down: -1 },
]
type Half = (typeof sides)[number]

const squaresOf = ({ down }: Half) =>
  Array.from({ length: 15 }, (_, i) => ({
    x: 76 + (i % 5) * 98,
    y: MIDDLE + down * (100 + Math.floor(i / 5) * 98) - SQUARE / 2,
    width: SQUARE,
    height: SQUARE,
  }))

/** `lane` keeps the two streams of monsters a little apart. */
const wayOf = ({ down }: Half, lane = 0) =>
  [
    [39, 350],
    [39, 24 + lane],
    [44, 11 + lane],
    [53, 3 + lane],
    [66, lane],
    [570, lane],
  ].map(([x, out]) => [x, MIDDLE + down * out] as const)

/** Clear of the castle, with the gauges above their heads. */
const homeOf = ({ down }: Half) => [601, MIDDLE + 70 + down * 190] as const

/** By their names in `grounds.ts`: where each thing stands. */
const places = [
  [552, MIDDLE - 52, 80],
  [574, 76, 48],
  [586, 726, 26],
  [92, 774, 26],
  [520, 768, 30],
] as const

const island: Omit<SharedIsland, 'things'> = {
  width: STAGE.width,
  height: HEIGHT,
  squares: sides.flatMap(squaresOf),
  ways: sides.map(side => wayOf(side)),
  lawns: [-30, MIDDLE + 46].map(y => ({ x: 68, y, width: 600, height: MIDDLE - 16 })),
  homes: sides.map(homeOf),
}

const [ground, ...others] = grounds.map(
  ({ file, look, things }): MapPicture => ({
    file,
    width: STAGE.width,
    height: HEIGHT,
    density: 2,
    draw: async () =>
      (await import('../art/battlefield')).sharedIsland(file, look, {
        ...island,
        things: things.flatMap((thing, at) =>
          at === 0 && standsByItself.has(thing) ? [] : [[thing, ...places[at]]],
        ),
      }),
  }),
)

const towers = (type: string, side: Half): MapLayer =>
  read(
    type,
    squaresOf(side).map((box, i) => ({
      ...box,
      name: `${i + 1}`,
      y: TOP + box.y,
      tile: side.camp === 1 ? ownSquare : otherSquare,
      properties: { camp: side.camp, directX: i % 5 < 2 ? 'left' : 'right' },
    })),
  )

const skin = tile(ground, { createKey: 'tileSkin' })

export default {
  columns: 10,
  rows: 22,
  tileWidth: 64,
  tileHeight: 63,
  pictures: [...waters, ...others],
  layers: [
    {
      name: 'skins',
      objects: [
        { tile: skin, x: 0, y: TOP, width: STAGE.width, height: HEIGHT, properties: { skinType: 2 } },
      ],
    },
    towers('otherTowers', sides[1]),
    towers('myTowers', sides[0]),
    read(
      'paths',
      sides.map(side => ({
        x: 0,
        y: TOP + 18,
        line: wayOf(side, 9).flat(),
        properties: { camp: side.camp },
      })),
    ),
    read(
      'player_avatar',
      sides.map(side => {
        const [x, y] = homeOf(side)
        return standing(avatar, x, TOP + y, { camp: side.camp, directX: 'left', scaleValue: 1 })
      }),
    ),
    read(
      'player_blood',
      sides.map(({ camp }) => ({ x: 592, y: TOP + MIDDLE - 60, properties: { camp } })),
    ),
    read('shared_keep', [{ x: 592, y: TOP + MIDDLE + 22 }]),
    read('Boss', [{ name: 'unionBoss', x: STAGE.width / 2, y: TOP + MIDDLE + 30 }]),
  ],
} satisfies MapSource
