import { ActivityTableData } from '@/staticdata/activities'
import { MallClientTableData } from '@/staticdata/shop'
import { kept, type Role } from './roles'
import { rowOf, rowsOf } from './tables'

/** Which activities run. A calendar puts its answer here; without one only the shop's own do, and they stay. */
export const schedule = {
  /** Tells one run of an activity from the next; 0 while it doesn't run for this role. */
  runOf: (_role: Role, activityID: number): number =>
    Number(rowsOf(MallClientTableData).some(row => row.activityID === activityID)),
}

export const runningActivity = (role: Role, id: number): ActivityTableData | undefined =>
  schedule.runOf(role, id) ? rowOf(ActivityTableData, id) : undefined

/** Like `kept`, once for each activity, and made anew for each of its runs. */
export function keptPerRun<T>(name: string, make: () => T): (role: Role, activityID: number) => T {
  const stored = kept(name, (): Record<number, { run: number; data: T }> => ({}))
  return (role, activityID) => {
    const all = stored(role)
    const run = schedule.runOf(role, activityID)
    if (all[activityID]?.run !== run) all[activityID] = { run, data: make() }
    return all[activityID].data
  }
}
