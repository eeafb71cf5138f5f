import { TEAM_SIZE } from '@/modules/battle/base/rules'
import { herocultivate } from '@/modules/protocol/herocultivate'
import { Refusal } from '@/modules/protocol/Refusal'
import { BattleArrayTableData } from '@/staticdata/towers'
import type { Int64 } from '@/utils/Int64'
import { answering, DONE, INVALID } from '../answering'
import { stackOf } from '../bag'
import type { Feature } from '../features'
import { heroesOf } from '../heroes'
import { arraysOf, tellLineUps } from '../lineUpRecords'
import { choose, lineUpOf, lineUps } from '../lineUps'
import type { Role } from '../roles'
import { rowsOf } from '../tables'

const rowOf = (arrayId: number) => rowsOf(BattleArrayTableData).find(({ arrayID }) => arrayID === arrayId)
const isSlot = (index: number): boolean => index >= 1 && index <= TEAM_SIZE

function heroIdOf(role: Role, uuid: Int64): number {
  const stack = stackOf(role, uuid)
  return stack && heroesOf(role).includes(stack) ? stack.id : 0
}

const messages = answering(herocultivate, {
  __cs__p_role_battlearraysetdefine({ arrayID }, { role }) {
    if (!rowOf(arrayID)?.canDefine) return INVALID
    choose(role, arrayID)
    tellLineUps(role)
    return DONE
  },

  __cs__p_role_battlearrayup({ arrayID, arrayIndex, itemUUID }, { role }) {
    const hero = heroIdOf(role, itemUUID)
    if (!hero || !isSlot(arrayIndex)) return INVALID
    return rearrange(role, arrayID, slots => slots.with(arrayIndex - 1, hero))
  },

  __cs__p_role_battlearraydown: ({ arrayID, arrayIndex }, { role }) =>
    isSlot(arrayIndex) ? rearrange(role, arrayID, slots => slots.with(arrayIndex - 1, 0)) : INVALID,

  __cs__p_role_battlearraychange({ arrayID, arrayIndex1, arrayIndex2 }, { role }) {
    if (!isSlot(arrayIndex1) || !isSlot(arrayIndex2)) return INVALID
    const [one, other] = [arrayIndex1 - 1, arrayIndex2 - 1]
    return rearrange(role, arrayID, slots => slots.with(one, slots[other]).with(other, slots[one]))
  },
})

/** No hero stands twice in an array or its group, and only some arrays may have gaps. */
function rearrange(role: Role, arrayId: number, change: (slots: readonly number[]) => number[]) {
  const row = rowOf(arrayId)
  if (!row) return INVALID
  const slots = change(lineUpOf(role, arrayId))
  const others = rowsOf(BattleArrayTableData)
    .filter(other => other !== row && row.arrayGroup && other.arrayGroup === row.arrayGroup)
    .flatMap(other => lineUpOf(role, other.arrayID))
  const heroes = [...slots, ...others].filter(Boolean)
  if (new Set(heroes).size < heroes.length || (!row.canDown && slots.includes(0)))
    return { errorcode: Refusal.notAllowed }
  lineUps(role).arrays[arrayId] = slots
  tellLineUps(role)
  return DONE
}

export const feature: Feature = { messages, roleData: role => ({ battlearray: arraysOf(role) }) }
