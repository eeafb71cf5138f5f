import type { Drop } from '@/modules/item_datas/itemKinds'
import { ActivityTableData } from '@/staticdata/activities'
import { MallClientTableData } from '@/staticdata/shop'

/** What the shop has to know of a running activity. */
export interface RunningActivity {
  readonly row: ActivityTableData
  /** In server seconds; infinite for one that stays. */
  readonly endTime: number
}

/** What the shop has to know of other features. Each puts its answers here when it plugs itself in. */
export const mallHooks = {
  /** All activities that have begun. Without a calendar these are the shop's own, which stay. */
  runningActivities: (): readonly RunningActivity[] =>
    Object.values(MallClientTableData.parseAllData()).flatMap(({ activityID }) => {
      const row = activityID ? ActivityTableData.getData(activityID) : undefined
      return row ? { row, endTime: Number.POSITIVE_INFINITY } : []
    }),
  /** What the rebate for the diamond tab's chests brings that can be claimed now. */
  dueRebate: (): readonly Drop[] => [],
  /** Takes the rebate that `rewardHooks.rebateOf` tells of for this chest. */
  claimRebate: (_boxID: number): void => {},
}

export const runningActivity = (id: number): RunningActivity | undefined =>
  mallHooks.runningActivities().find(({ row }) => row.id === id)

export const runningOfType = (clientType: number): RunningActivity[] =>
  mallHooks.runningActivities().filter(({ row }) => row.activityTypeClient === clientType)
