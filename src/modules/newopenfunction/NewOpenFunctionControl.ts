import { hint } from '@/modules/hint/hint'
import { MeControl } from '@/modules/me_data/MeControl'
import { FunctionOpenConditionTableData, FunctionOpenTableData } from '@/staticdata/home'
import { single } from '@/utils/single'
import { FunctionState, type VOBuild } from './VOBuild'

/**
 * Says whether a function of the game is hidden, locked or open for the player. It keeps nothing: whoever shows the
 * answer asks again when the role changes. A function without a row is open.
 */
export class NewOpenFunctionControl {
  static readonly getInstance = single(() => new NewOpenFunctionControl())

  getVOBuild(id: number): VOBuild | undefined {
    const row = FunctionOpenTableData.getData(id)
    return row && { state: this.getFunctionState(id), msg: row.noOpenTip }
  }

  getFunctionState(id: number): number {
    if (!this.checkShow(id)) return FunctionState.hidden
    return this.checkOpen(id) ? FunctionState.open : FunctionState.locked
  }

  checkIsOpenBuildingOpenState(id: number): boolean {
    return this.getFunctionState(id) === FunctionState.open
  }

  /** Whether it is open. If not, the player hears why. */
  checkIsOpenAndShowMsg(id: number): boolean {
    const isOpen = this.checkIsOpenBuildingOpenState(id)
    const missing = this.missingTrophies(id)
    if (!isOpen && missing > 0) hint('random_arena_not_enough_cup', missing)
    else if (!isOpen) hint(this.getVOBuild(id)?.msg ?? '')
    return isOpen
  }

  missingTrophies(id: number): number {
    return MeControl.getInstance().trophiesMissingFor(this.getConfigTable(id)?.maxScore ?? 0)
  }

  checkShow(id: number): boolean {
    return holds(conditionOf(id, 'showCondition'))
  }

  checkOpen(id: number): boolean {
    return holds(this.getConfigTable(id))
  }

  /** What the function needs to be open, for those who show it. */
  getConfigTable(id: number): FunctionOpenConditionTableData | undefined {
    return conditionOf(id, 'condition')
  }
}

function conditionOf(
  id: number,
  column: 'condition' | 'showCondition',
): FunctionOpenConditionTableData | undefined {
  const condition = FunctionOpenTableData.getData(id)?.[column] ?? 0
  return condition > 0 ? FunctionOpenConditionTableData.getData(condition) : undefined
}

/** Bounds count as reached; 0 is no bound. */
function holds(condition: FunctionOpenConditionTableData | undefined): boolean {
  if (!condition) return true
  const { level, score, maxScore } = MeControl.getInstance().voRole
  const within = (value: number, least: number, most = 0): boolean =>
    (least <= 0 || value >= least) && (most <= 0 || value <= most)
  return (
    within(level, condition.levelMin, condition.levelMax) &&
    within(maxScore, condition.maxScore) &&
    within(score, condition.scoreMin, condition.scoreMax)
  )
}
