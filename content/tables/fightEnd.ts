import { DropTableData } from '../../src/staticdata/items'
import { FightAdditionalPrizeTableData } from '../../src/staticdata/shop'
import { diamonds, gold } from '../prizes'
import { rows } from '../rows'
import { settings } from '../settings'

const VIDEO_BONUS = 100101

/** For sharing the day's first win, and for a video after a win. */
export const prizes = rows(DropTableData, [
  { id: settings.dayfirst_fightwin_prize.value, showDropItemList: [diamonds(20)] },
  { id: VIDEO_BONUS, showDropItemList: [gold(100), diamonds(5)] },
])

export const videoBonus = rows(FightAdditionalPrizeTableData, [{ id: 1, dayNum: 3, prizeID: VIDEO_BONUS }])
