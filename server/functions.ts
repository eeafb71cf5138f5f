import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { FunctionOpenConditionTableData, FunctionOpenTableData } from '@/staticdata/home'
import { attribute } from './attributes'
import type { Role } from './roles'
import { rowOf } from './tables'

/** Whether the role's best score is enough for a function that trophies unlock. */
export function hasScoreFor(role: Role, functionId: number): boolean {
  const { condition } = rowOf(FunctionOpenTableData, functionId)!
  return (
    attribute(role, Attr.ROLE_ATTR_MAX_SCORE) >= rowOf(FunctionOpenConditionTableData, condition)!.maxScore
  )
}
