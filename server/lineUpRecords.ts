import { login } from '@/modules/protocol/login'
import { BattleArrayTableData } from '@/staticdata/towers'
import { stacksOf } from './bag'
import { askFeatures, type RoleData } from './features'
import { lineUpOf, lineUps } from './lineUps'
import { type Role, tell } from './roles'
import { rowsOf } from './tables'
import { int64Of, mapOf, merged } from './wire'

/** The line-ups as messages tell them. Slots count from 1. */
export function arraysOf(role: Role): RoleData['battlearray'] {
  const stacks = stacksOf(role)
  const slot = (heroId: number) => ({ heroUUID: int64Of(stacks.find(({ id }) => id === heroId)?.uuid ?? 0) })
  const record = (arrayId: number) =>
    merged([
      { indexData: mapOf(lineUpOf(role, arrayId).map((id, at) => [at + 1, slot(id)])) },
      ...askFeatures('lineUp', role, arrayId),
    ])
  return {
    defineID: lineUps(role).chosen,
    idData: mapOf(rowsOf(BattleArrayTableData).map(({ arrayID }) => [arrayID, record(arrayID)])),
  }
}

export const tellLineUps = (role: Role): void =>
  tell(role, login.Role_SynBattleArrayData, { battlearray: arraysOf(role) })
