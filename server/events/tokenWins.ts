import type { Drop } from '@/modules/item_datas/itemKinds'
import type { Role } from '../roles'
import { keptForRun, type Run } from './runs'

// An event's tokens come from the first victories of each of its days.

const today = keptForRun(
  'event wins',
  () => ({ paid: 0 }),
  'nothing',
  run => run.day,
)

/** -1 for an event without such tokens. */
export const tokenWinsLeft = (role: Role, run: Run): number =>
  run.declared.perWin ? Math.max(0, run.declared.perWin.times - today(role, run).paid) : -1

/** What a victory brings, unpaid. It counts as one of the day's. */
export function tokensOfWin(role: Role, run: Run): readonly Drop[] {
  if (tokenWinsLeft(role, run) <= 0) return []
  today(role, run).paid++
  return run.declared.perWin!.prize
}
