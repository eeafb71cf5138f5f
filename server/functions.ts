import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { FunctionOpenConditionTableData, FunctionOpenTableData } from '@/staticdata/home'
import { attribute } from './attributes'
import type { Role } from './roles'
import { rowOf } from './tables'

/** How many trophies unlock a function. */
export function trophiesFor(functionId: number): number {
  const { condition } = rowOf(FunctionOpenTableData, functionId)!
  return rowOf(FunctionOpenConditionTableData, condition)!.maxScore
}

/** Whether the role's best score is enough for it. */
export const hasScoreFor = (role: Role, functionId: number): boolean =>
  attribute(role, Attr.ROLE_ATTR_MAX_SCORE) >= trophiesFor(functionId)
