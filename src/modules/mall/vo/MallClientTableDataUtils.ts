import { MeControl } from '@/modules/me_data/MeControl'
import { PlatformSdkControl } from '@/modules/platform_sdk/PlatformSdkControl'
import { game } from '@/modules/utils/game'
import { all } from '@/modules/utils/shapes'
import { MallClientTableData } from '@/staticdata/shop'
import { runningActivity } from '../runningActivities'

/** Rows that sell for money only. */
const FOR_MONEY: readonly number[] = [1, 3, 4, 8, 35, 38]
/** Weekly packs and rune draws: some are free, yet hosts that hide the shop's offers from iOS hide them too. */
const HIDDEN_FROM_IOS: readonly number[] = [2, 7]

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
