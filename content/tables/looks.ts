/*
 * Lists what a player can wear or play on: portraits, frames and boards, with the bonus their
 * quality brings, and the price of a new name. Boards come from one list, and their `from` decides
 * whether they are also sold for diamonds, sold for money or only described by a text.
 */
import { CRIT_DAMAGE } from '../../src/modules/herocultivatemain/growth'
import { ItemType } from '../../src/modules/item_datas/itemKinds'
import { ItemHeadFrameTableData, ItemHeadTableData } from '../../src/staticdata/fashion'
import { CSVMapSkinTableData, ItemMapSkinTableData } from '../../src/staticdata/looks'
import { ModifyNameNumTableData } from '../../src/staticdata/shop'
import { goods } from '../allGoods'
import { boardPicture, boardPreview, boardPrice, boards } from '../boards'
import { sharedPictures } from '../grounds'
import { headFrames } from '../items'
import { bonusOf } from '../looks'
import { diamonds, gold } from '../prizes'
import { item, rows } from '../rows'
import { settings } from '../settings'
import { exchanges, products } from '../shop'
import type { WordKey } from '../words'
import { mapSkins } from './mapSkins'

/**
 * Without a bonus for the quality the list stays empty, rather than holding an entry worth
 * nothing.
 */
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

/**
 * The meadow stands first, without order or bonus. For the others, the key found in `from` picks
 * the fields: an exchange or product id must match the one sold below, and a `word` is copied as
 * it is.
 */
export const boardRows = rows(ItemMapSkinTableData, [
  { id: MEADOW, type: 4, iconPath: boardPreview('meadow') },
  ...boards.map(({ id, name, quality, from }, at) => ({
    id,
    order: at + 1,
    iconPath: boardPreview(name),
    allAttr: allAttr(quality),
    ...('exchange' in from && { type: 1, exchangeid: from.exchange }),
    ...('product' in from && { type: 5, rechargeid: from.product }),
    ...('word' in from && from),
  })),
])

/**
 * Starts from the meadow's row, so a board keeps its live items and whatever else is not replaced
 * here. The spread must come first, or it would overwrite the board's own id and pictures.
 */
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
  boards.flatMap(({ id, quality, from }) =>
    'exchange' in from
      ? { id: from.exchange, price: diamonds(boardPrice(quality)), goods: item(id), total: 1 }
      : [],
  ),
)

/**
 * The cast skips the check of the text key, so `item_name_` with the board's id has to exist among
 * the words.
 */
export const boardProducts = products(
  boards.flatMap(({ id, from }) =>
    'product' in from
      ? {
          id: from.product,
          money: from.money,
          name: `item_name_${id}` as WordKey,
          limitMaxNum: 1,
          prize: [item(id)],
        }
      : [],
  ),
)

export const renames = rows(ModifyNameNumTableData, [
  { id: 0, cost: [gold(500)] },
  { id: 1, cost: [diamonds(100)] },
  { id: 3, cost: [diamonds(300)] },
])
