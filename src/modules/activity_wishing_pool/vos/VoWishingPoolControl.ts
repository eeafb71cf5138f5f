import { ActivityRecords } from '@/modules/activitys/ActivityRecords'
import { EventType } from '@/modules/activitys/EventType'
import { type Gear, gearsOf, renewsTomorrow } from '@/modules/activitys/gears'
import type { Drop } from '@/modules/item_datas/itemKinds'
import type { PTCL_S_Activity_SyncActivityWishingPoolData as Sync } from '@/modules/protocol/wishingpool'
import { ActivityWishingPoolTableDataUtils } from '@/modules/utils/draws'
import { holds } from '@/modules/utils/owned'
import type { ActivityWishingPoolTableData } from '@/staticdata/activityDraws'
import { single } from '@/utils/single'

/** By the client type of a pool: that of the shelf which sells its coins. */
export const POOLS: Readonly<Record<number, number>> = {
  [EventType.firstWishes]: EventType.firstWishPacks,
  [EventType.wishingPool]: EventType.wishPacks,
}

export interface Round {
  readonly number: number
  readonly row: ActivityWishingPoolTableData
  /** What the player wishes for. */
  readonly finalReward: Drop | undefined
  isWon(slot: number): boolean
}

export class VoWishingPoolControl extends ActivityRecords<Sync> {
  static readonly getInstance = single(() => new VoWishingPoolControl())

  roundOf(activityID: number): Round | undefined {
    const data = this.recordOf(activityID)
    const row =
      data?.rounds && ActivityWishingPoolTableDataUtils.getDataByActivityIDAndRound(activityID, data.rounds)
    if (!row) return undefined
    return {
      number: data.rounds,
      row,
      finalReward: row.choosePool.find(({ dropID }) => dropID === data.finalReward),
      isWon: slot => data.prizeInfo.containsKey(slot),
    }
  }

  /** The pack that a video pays for, of either shelf: one that is left, or else one that comes again tomorrow. */
  get freeGear(): Gear | undefined {
    const free = Object.values(POOLS).flatMap(shelf => gearsOf(shelf).filter(gear => gear.isFree))
    return free.find(({ leftNum }) => leftNum) ?? free.find(renewsTomorrow) ?? free.at(0)
  }

  canWish(activityID: number): boolean {
    const price = this.roundOf(activityID)?.row.costItem[0]
    return !!price && holds(price)
  }
}
