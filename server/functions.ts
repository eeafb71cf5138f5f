import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { FunctionOpenConditionTableData, FunctionOpenTableData } from '@/staticdata/home'
import { attribute } from './attributes'
import type { Role } from './roles'
import { rowOf } from './tables'

const conditionOf = (functionId: number): FunctionOpenConditionTableData =>
  rowOf(FunctionOpenConditionTableData, rowOf(FunctionOpenTableData, functionId)!.condition)!

/** How many trophies unlock a function. */
export const trophiesFor = (functionId: number): number => conditionOf(functionId).maxScore

/** Whether the role's level and best score are enough for it. */
export function isOpenFor(role: Role, functionId: number): boolean {
  const { levelMin, maxScore } = conditionOf(functionId)
  return (
    attribute(role, Attr.ROLE_ATTR_LEVEL) >= levelMin && attribute(role, Attr.ROLE_ATTR_MAX_SCORE) >= maxScore
  )
}
