import { VOActivityControl } from '@/modules/activitys/vos/VOActivityControl'
import { all } from '@/modules/utils/shapes'
import { ActivityTableData } from '@/staticdata/activities'
import { MallClientTableData } from '@/staticdata/shop'

/** What the shop has to know of a running activity. */
export interface RunningActivity {
  readonly row: ActivityTableData
  /** In server seconds; infinite for one that stays. */
  readonly endTime: number
}

/** All that have begun. The shop's own, which the calendar doesn't know, stay. */
export function runningActivities(): RunningActivity[] {
  const registry = VOActivityControl.getInstance()
  const own = all(MallClientTableData).flatMap(({ activityID }) => {
    const row = activityID ? ActivityTableData.getData(activityID) : undefined
    return row && !registry.getVOActivityInfo(row.id) ? { row, endTime: Number.POSITIVE_INFINITY } : []
  })
  const told = registry
    .getVOActivitys()
    .flatMap(entry => entry.m_activitys)
    .flatMap(({ m_bBegin, m_activityTableData: row, endTime }) => (m_bBegin ? { row, endTime } : []))
  return [...own, ...told]
}

export const runningActivity = (id: number): RunningActivity | undefined =>
  runningActivities().find(({ row }) => row.id === id)

export const runningOfType = (clientType: number): RunningActivity[] =>
  runningActivities().filter(({ row }) => row.activityTypeClient === clientType)
