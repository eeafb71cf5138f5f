import { ItemType } from '../../src/modules/item_datas/itemKinds'
import { type Island, islandIn, type Look, looks } from '../art/battlefield'
import { inside, picture } from '../art/svg'
import { boards } from '../boards'
import { type Goods, look } from '../items'
import { settings } from '../settings'

const SIDE = 250
const SQUARES = [86, 128].flatMap(x => [86, 128, 170].map(y => ({ x, y, width: 38, height: 38 })))
const PLAN: Omit<Island, 'things'> = {
  width: SIDE,
  height: SIDE,
  way: [
    [44, 196],
    [44, 44],
    [206, 44],
    [206, 196],
  ],
  lawn: { x: 76, y: 76, width: 98, height: 160 },
  squares: SQUARES,
  home: [206, 196],
}

/** The board in miniature, with what is most its own. */
function miniature(name: string, look: Look, tall: string) {
  const island = islandIn(look, `small-${name}`, { ...PLAN, things: [[tall, 4, 122, 116]] })
  return picture(`board-${name}`, 128, 128, inside(island, 0, 0, 128 / SIDE))
}

export default [
  // The one that everybody has.
  {
    id: settings.item_id_define_mapskin.value,
    drawing: () => miniature('meadow', looks.near, 'deciduous-tree'),
    quality: 1,
    ...look(ItemType.mapSkin, 5),
  },
  ...boards.map(board => ({
    id: board.id,
    drawing: () => miniature(board.name, board.look, board.things[0]),
    quality: board.quality,
    ...look(ItemType.mapSkin, 100),
  })),
] satisfies Goods[]
