import { ActivityTableData } from '@/staticdata/activities'
import { MallClientTableData } from '@/staticdata/shop'
import { isDeclared, running } from './events/runs'
import { kept } from './kept'
import type { Role } from './roles'
import { rowOf, rowsOf } from './tables'

// Activities as exchanges and draws know them: those of events, and the shop's own, which always run.

/** Tells one run of an activity from the next; 0 while it doesn't run for this role. */
const runOf = (role: Role, id: number): number =>
  isDeclared(id)
    ? (running(role, id)?.begin ?? 0)
    : Number(rowsOf(MallClientTableData).some(({ activityID }) => activityID === id))

export const runningActivity = (role: Role, id: number): ActivityTableData | undefined =>
  runOf(role, id) ? rowOf(ActivityTableData, id) : undefined

/** Like `kept`, once for each activity, and made anew for each of its runs. */
export function keptPerRun<T>(name: string, make: () => T): (role: Role, activityID: number) => T {
  const stored = kept(name, (): Record<number, { run: number; data: T }> => ({}))
  return (role, activityID) => {
    const all = stored(role)
    const run = runOf(role, activityID)
    if (all[activityID]?.run !== run) all[activityID] = { run, data: make() }
    return all[activityID].data
  }
}
