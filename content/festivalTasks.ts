import type { Drop } from '../src/modules/item_datas/itemKinds'
import { type GoalName, goals } from './goals'
import type { TaskRule } from './tasks'

/** A festival's page shows its tasks itself: without `info` no pop-up tells that one is finished. */
export function festivalTask(id: number, goal: GoalName, finishCount: number, ...prize: Drop[]): TaskRule {
  const { info: info2, ...rest } = goals[goal]
  return { id, order: id, finishCount, prize, info2, ...rest }
}
