import { ItemId } from '../../src/modules/item_datas/itemKinds'
import { DropTableData } from '../../src/staticdata/items'
import { FightAdditionalPrizeTableData } from '../../src/staticdata/shop'
import { item, rows } from '../rows'
import { settings } from '../settings'

const VIDEO_BONUS = 100_101

/** For sharing the day's first win, and for a video after a win. */
export const prizes = rows(DropTableData, [
  { id: settings.dayfirst_fightwin_prize.value, showDropItemList: [item(ItemId.diamond, 20)] },
  { id: VIDEO_BONUS, showDropItemList: [item(ItemId.gold, 100), item(ItemId.diamond, 5)] },
])

export const videoBonus = rows(FightAdditionalPrizeTableData, [{ id: 1, dayNum: 3, prizeID: VIDEO_BONUS }])
