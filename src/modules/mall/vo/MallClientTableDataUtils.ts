import { MeControl } from '@/modules/me_data/MeControl'
import { PlatformSdkControl } from '@/modules/platform_sdk/PlatformSdkControl'
import { game } from '@/modules/utils/game'
import { all } from '@/modules/utils/shapes'
import { MallClientTableData } from '@/staticdata/shop'
import { runningActivity } from '../runningActivities'
import { ShelfId } from '../ShelfId'

/** Rows that sell for money only. */
const FOR_MONEY: readonly number[] = [
  ShelfId.scoreGifts,
  ShelfId.specialOffers,
  ShelfId.monthCards,
  ShelfId.diamonds,
  ShelfId.bonusReset,
  ShelfId.materials,
]
/** Weekly packs and rune draws: some are free, yet hosts that hide the shop's offers from iOS hide them too. */
const HIDDEN_FROM_IOS: readonly number[] = [ShelfId.activityGifts, ShelfId.runeExtracting]

export class MallClientTableDataUtils {
  /** The rows of a tab that are open to the player now, from the top. */
  static getVecMall(tab: number): MallClientTableData[] {
    const { maxScore } = MeControl.getInstance().voRole
    return all(MallClientTableData)
      .filter(row => row.tab === tab && row.maxScore <= maxScore)
      .filter(
        row =>
          (!row.activityID || runningActivity(row.activityID)) &&
          (game.mayRecharge() || !FOR_MONEY.includes(row.id)) &&
          !(HIDDEN_FROM_IOS.includes(row.id) && PlatformSdkControl.getInstance().isShielded()),
      )
      .sort((a, b) => a.order - b.order)
  }
}
