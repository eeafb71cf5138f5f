import { CRIT_DAMAGE } from '../../src/modules/herocultivatemain/growth'
import { ItemId, ItemType } from '../../src/modules/item_datas/itemKinds'
import { ItemHeadFrameTableData, ItemHeadTableData } from '../../src/staticdata/fashion'
import { CSVMapSkinTableData, ItemMapSkinTableData } from '../../src/staticdata/looks'
import { ModifyNameNumTableData } from '../../src/staticdata/shop'
import { goods } from '../allGoods'
import { headFrames, itemIcon } from '../items'
import { bonusOf, PINE_BOARD, PINE_BOARD_EXCHANGE } from '../looks'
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

export const boards = rows(ItemMapSkinTableData, [
  { id: MEADOW, type: 4, iconPath: itemIcon(MEADOW) },
  {
    id: PINE_BOARD,
    type: 1,
    order: 1,
    iconPath: itemIcon(PINE_BOARD),
    exchangeid: PINE_BOARD_EXCHANGE,
    allAttr: allAttr(3),
  },
])

export const boardPictures = rows(CSVMapSkinTableData, [
  { ...mapSkins.rows[0], id: PINE_BOARD, name: 'pine', map_down: 'map/meadow_far.png' },
])

export const [boardGroup, boardExchanges] = exchanges(824200, [
  { id: PINE_BOARD_EXCHANGE, price: item(ItemId.diamond, 300), goods: item(PINE_BOARD), total: 1 },
])

export const renames = rows(ModifyNameNumTableData, [
  { id: 0, cost: [item(ItemId.gold, 500)] },
  { id: 1, cost: [item(ItemId.diamond, 100)] },
  { id: 3, cost: [item(ItemId.diamond, 300)] },
])
