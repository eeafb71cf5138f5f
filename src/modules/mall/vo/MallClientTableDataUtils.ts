import { MeControl } from '@/modules/me_data/MeControl'
import { game } from '@/modules/utils/game'
import { MallClientTableData } from '@/staticdata/shop'
import { runningActivity } from '../mallHooks'

/** Rows that sell for money only. */
const FOR_MONEY: readonly number[] = [1, 2, 3, 4, 7, 8, 35, 38]

export class MallClientTableDataUtils {
  /** The rows of a tab that are open to the player now, from the top. */
  static getVecMall(tab: number): MallClientTableData[] {
    const { maxScore } = MeControl.getInstance().voRole
    return Object.values(MallClientTableData.parseAllData())
      .filter(row => row.tab === tab && row.maxScore <= maxScore)
      .filter(
        row =>
          (!row.activityID || runningActivity(row.activityID)) &&
          (game.mayRecharge() || !FOR_MONEY.includes(row.id)),
      )
      .sort((a, b) => a.order - b.order)
  }
}
