import { word } from '@/globals/word'
import type { WordKey } from '@/globals/words'
import { openQualityOdds } from '@/modules/common_tips/openQualityOdds'
import { VOEquipmentControl } from '@/modules/herocultivatemain/heroequipment/vos/VOEquipmentControl'
import { openSkinResolve } from '@/modules/herocultivatemain/heroWays'
import { hint } from '@/modules/hint/hint'
import { cardLines, vipCardLines, weeksCardLines } from '@/modules/task/new_monthcard/cardLines'
import { ClientSlot } from '@/modules/utils/ClientSlot'
import { game } from '@/modules/utils/game'
import { type drawings, pictureOf } from '../drawings'
import { isPerpetualSkin } from '../isPerpetualSkin'
import { buyActivityExchange } from '../purchases'
import { runningActivity } from '../runningActivities'
import { ShelfId } from '../ShelfId'
import { VOExchangeControl } from '../vo/VOExchangeControl'
import { type VoTimeBox, VoTimeBoxControl } from '../vo/VoTimeBoxControl'
import { bigChest, luckDraw, runeExtracting } from './drawShelves'
import { activityGifts, firstBonusReset, scoreGifts, specialOffers } from './giftShelves'
import { heading, type Shelf, serviceLine } from './lines'
import { randomShelf } from './randomShelves'
import { exchangeWare, groupWares, productWares, shelfOf, videoWares, type Ware } from './wares'

/**
 * Exchanges, a free one for a video, and products for money, as the row names them. Nobody is sold what they can't use yet.
 */
const mixed =
  (picture: keyof typeof drawings, title: WordKey, praisedPlace?: number): Shelf =>
  row => {
    const wares = [
      ...videoWares(row.adPrizeID),
      ...groupWares(row.exchangeIDs),
      ...productWares(row.rechargeTableDataIDs, praisedPlace),
    ]
    const relics = VOEquipmentControl.getInstance()
    return shelfOf(
      { picture, title },
      wares.filter(({ goods }) => relics.hasUseFor(goods.dropID)),
    )
  }

const chests: Shelf = row =>
  shelfOf({ picture: 'chests', title: 'mall_row_6' }, [
    ...VoTimeBoxControl.getInstance().shopBoxes.map(timeBoxWare),
    ...groupWares(row.exchangeIDs),
  ])

function timeBoxWare(box: VoTimeBox): Ware {
  const { m_boxNum: ready, m_timeBoxTableData: row } = box
  return {
    key: 'timeBox',
    goods: { ...row.prize[0], dropNum: 1 },
    name: word('mall_time_box'),
    icon: pictureOf('timeBox'),
    price: 'free',
    limit: word('common_limit_buy', ready, row.maxNum),
    ...(!ready && { closed: '', opensAt: box.nextTime }),
    tap: () => (box.m_boxNum ? VoTimeBoxControl.getInstance().claim(box) : hint('common_prompt_box_cooling')),
  }
}

const skinExchange: Shelf = ({ activityID }) => {
  const wares = VOExchangeControl.getInstance()
    .getActivityExchanges(activityID)
    .map(record => {
      const { exchangeID } = record.exchangeData
      const ware = exchangeWare(record, exchangeID, () => buyActivityExchange(activityID, exchangeID))
      const isOwned = isPerpetualSkin(ware.goods.dropID) && !!game.ownItem(ware.goods.dropID)
      return isOwned ? { ...ware, isOwned, tap: () => hint('hero_skin_shop_already_had') } : ware
    })
  return shelfOf({ picture: 'silk', title: 'mall_row_18', ends: runningActivity(activityID)?.endTime }, wares)
}

const skinResolving: Shelf = () => [
  serviceLine({
    key: 'resolve',
    icon: pictureOf('resolve'),
    title: word('mall_row_21'),
    info: word('mall_row_21_info'),
    button: word('mall_go'),
    tap: openSkinResolve,
  }),
]

/** Places of the products that are praised. */
const SIXTH = 5
const LAST = -1

const skinDraw = luckDraw('skinDraw', 'mall_row_15')
const runeStoneDraw = luckDraw('runeDraw', 'mall_row_39', undefined, openQualityOdds, 'mall_draw_sure_stone')
const forAll = (ids: readonly number[], shelf: Shelf) => Object.fromEntries(ids.map(id => [id, shelf]))

/** By `ShelfId`. What has only a number is sold by tables of other servers. */
export const shelves: Readonly<Record<number, Shelf | undefined>> = {
  [ShelfId.scoreGifts]: scoreGifts,
  [ShelfId.activityGifts]: activityGifts,
  [ShelfId.specialOffers]: specialOffers,
  [ShelfId.monthCards]: () => [
    heading({ picture: 'luxuryCard', title: 'mall_row_4' }),
    ...vipCardLines(),
    ...cardLines(),
    ...weeksCardLines(),
  ],
  [ShelfId.dailyPicks]: randomShelf('daily', 'mall_row_5'),
  [ShelfId.chests]: chests,
  [ShelfId.runeExtracting]: runeExtracting,
  [ShelfId.diamonds]: mixed('diamonds', 'mall_tab_3', SIXTH),
  [ShelfId.heads]: randomShelf('heads', 'mall_row_9', 'UI_describe_59'),
  [ShelfId.gold]: mixed('gold', 'mall_row_10'),
  [ShelfId.maps]: mixed('maps', 'mall_row_11'),
  [ShelfId.rainbowPicks]: randomShelf('rainbow', 'mall_row_12'),
  [ShelfId.bigChest]: bigChest,
  [ShelfId.diamondSupplies]: mixed('tickets', 'mall_row_14'),
  ...forAll([ShelfId.skinDraw, 16, 17, 22, 23, 24, 25, 26, 27, 33, 34, 43, 44, 45, 46, 47], skinDraw),
  ...forAll([ShelfId.skinExchange, 19, 28, 29, 30, 31, 32], skinExchange),
  [ShelfId.skinSupplies]: mixed('masks', 'mall_row_14'),
  [ShelfId.skinResolving]: skinResolving,
  [ShelfId.bonusReset]: firstBonusReset,
  [ShelfId.gemDraw]: luckDraw('gemDraw', 'mall_row_36', ClientSlot.gemDrawSkips),
  [ShelfId.gemSupplies]: mixed('gemDraw', 'mall_row_14'),
  [ShelfId.materials]: mixed('materials', 'mall_row_38', LAST),
  ...forAll([ShelfId.stoneDraw, 40], runeStoneDraw),
  [ShelfId.stoneSupplies]: mixed('runeDraw', 'mall_row_14'),
  [ShelfId.armoury]: mixed('armoury', 'mall_row_armoury'),
}
