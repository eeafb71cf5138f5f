import { CRIT_DAMAGE } from '../../src/modules/herocultivatemain/growth'
import { ItemType } from '../../src/modules/item_datas/itemKinds'
import { ItemHeadFrameTableData, ItemHeadTableData } from '../../src/staticdata/fashion'
import { CSVMapSkinTableData, ItemMapSkinTableData } from '../../src/staticdata/looks'
import { ModifyNameNumTableData } from '../../src/staticdata/shop'
import { goods } from '../allGoods'
import { boardPicture, boards } from '../boards'
import { sharedPictures } from '../grounds'
import { headFrames, itemIcon } from '../items'
import { bonusOf } from '../looks'
import { diamonds, gold } from '../prizes'
import { item, rows } from '../rows'
import { settings } from '../settings'
import { exchanges } from '../shop'
import { mapSkins } from './mapSkins'

const allAttr = (quality?: number) =>
  bonusOf(quality) ? [{ type: CRIT_DAMAGE, value: bonusOf(quality) }] : []

/** Every portrait and frame among the goods is listed, whichever feature brings it. */
const looksOf = (...types: number[]) =>
  [...goods, ...headFrames]
    .filter(({ type = 0 }) => types.includes(type))
    .map(({ id, quality }) => ({ id, sort: quality, allAttr: allAttr(quality) }))

export const heads = rows(ItemHeadTableData, looksOf(ItemType.head, ItemType.framelessHead))
export const frames = rows(ItemHeadFrameTableData, looksOf(ItemType.headFrame))

const MEADOW = settings.item_id_define_mapskin.value

export const boardRows = rows(ItemMapSkinTableData, [
  { id: MEADOW, type: 4, iconPath: itemIcon(MEADOW) },
  ...boards.map(({ id, quality, exchange }, at) => ({
    id,
    type: 1,
    order: at + 1,
    iconPath: itemIcon(id),
    exchangeid: exchange,
    allAttr: allAttr(quality),
  })),
])

export const boardPictures = rows(
  CSVMapSkinTableData,
  boards.map(({ id, name }) => ({
    ...mapSkins.rows[0],
    id,
    name,
    map_up: boardPicture(name),
    map_down: boardPicture(name),
    ...sharedPictures(name),
  })),
)

export const [boardGroup, boardExchanges] = exchanges(
  824200,
  boards.map(({ id, quality, exchange }) => ({
    id: exchange,
    price: diamonds(100 * quality),
    goods: item(id),
    total: 1,
  })),
)

export const renames = rows(ModifyNameNumTableData, [
  { id: 0, cost: [gold(500)] },
  { id: 1, cost: [diamonds(100)] },
  { id: 3, cost: [diamonds(300)] },
])
