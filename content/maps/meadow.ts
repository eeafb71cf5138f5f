import { STAGE } from '../../src/engine/stageSize'
import { type MapLayer, type MapPicture, type MapSource, tile } from '../../tools/maps/map'
import type { Island } from '../art/battlefield'
import { boardPicture, boards } from '../boards'
import { avatar, liveItem, otherSquare, ownSquare, read, standing, waters } from '../mapParts'

/**
 * Two boards, one below the other. They are alike to the point, so that a battle comes out the same on both
 * players' devices, where each sees the own board below. As high as the tallest screen; on a usual one the upper
 * and lower eighth are cut off, and the bars of the battle lie over what is left above and below the boards.
 */
const BOARD = 418

/** The boards from the bottom up: whose they are, and where they begin. */
const sides = [
  { camp: 1, top: 631 },
  { camp: 2, top: 213 },
]

const squares = Array.from({ length: 15 }, (_, i) => ({
  x: 74 + (i % 5) * 100,
  y: 76 + Math.floor(i / 5) * 98,
  width: 92,
  height: 92,
}))

export const island: Island = {
  width: STAGE.width,
  height: BOARD,
  squares,
  lawn: { x: 66, y: 68, width: 508, height: 330 },
  way: [
    [39, 356],
    [39, 60],
    [42, 50],
    [49, 43],
    [59, 40],
    [581, 40],
    [591, 43],
    [598, 50],
    [601, 60],
    [601, 308],
  ],
  home: [601, 353],
  things: [
    ['evergreen-tree', 78, 360, 34],
    ['tulip', 120, 368, 24],
    ['rock', 252, 368, 26],
    ['mushroom', 470, 368, 24],
    ['deciduous-tree', 524, 358, 36],
  ],
}

/** The island with other things in the places of its own. */
export const withThings = (things: readonly string[]): Island => ({
  ...island,
  things: island.things.map(([, ...place], at) => [things[at], ...place]),
})

const drawing = () => import('../art/battlefield')

const board = (side: 'near' | 'far'): MapPicture => ({
  file: `map/meadow_${side}.png`,
  width: STAGE.width,
  height: BOARD,
  density: 2,
  draw: async () => (await drawing()).island(side, island),
})

/** The same island as map skins show it. */
const skins = boards.map(
  ({ name, look, things }): MapPicture => ({
    ...board('near'),
    file: boardPicture(name),
    draw: async () => (await drawing()).islandIn(look, name, withThings(things)),
  }),
)

const skin = (side: 'near' | 'far') => tile(board(side), { createKey: 'tileSkin' })
/** Heroes in the two columns next to the way up look to the left, where monsters come from. */
const towers = (type: string, { camp, top }: (typeof sides)[number]): MapLayer =>
  read(
    type,
    squares.map((box, i) => ({
      ...box,
      name: `${i + 1}`,
      y: top + box.y,
      tile: camp === 1 ? ownSquare : otherSquare,
      properties: { camp, directX: i % 5 < 2 ? 'left' : 'right' },
    })),
  )

const [mine, other] = sides
const [homeX, homeY] = island.home

const meadow: MapSource = {
  columns: 10,
  rows: 22,
  tileWidth: 64,
  tileHeight: 63,
  pictures: [...waters, ...skins],
  layers: [
    {
      name: 'skins',
      objects: [
        {
          tile: skin('far'),
          x: 0,
          y: other.top,
          width: STAGE.width,
          height: BOARD,
          properties: { skinType: 1 },
        },
        {
          tile: skin('near'),
          x: 0,
          y: mine.top,
          width: STAGE.width,
          height: BOARD,
          properties: { skinType: 2 },
        },
      ],
    },
    {
      name: 'live items',
      objects: [
        standing(liveItem, 382, other.top + 396, { liveType: 'skin_up' }),
        standing(liveItem, 382, mine.top + 396, { liveType: 'skin_down' }),
      ],
    },
    towers('otherTowers', other),
    towers('myTowers', mine),
    read(
      'paths',
      // Feet stand a little below the middle of the way, so that bodies walk on it.
      sides.map(({ camp, top }) => ({ x: 0, y: top + 12, line: island.way.flat(), properties: { camp } })),
    ),
    read(
      'player_avatar',
      sides.map(({ camp, top }) =>
        standing(avatar, homeX, top + homeY, { camp, directX: 'left', scaleValue: 1 }),
      ),
    ),
    read(
      'player_blood',
      sides.map(({ camp, top }) => ({ x: homeX, y: top + homeY - 70, properties: { camp } })),
    ),
    // The boss whom both players fight stands between the boards.
    read('Boss', [{ name: 'unionBoss', x: STAGE.width / 2, y: mine.top }]),
  ],
}

export default meadow
