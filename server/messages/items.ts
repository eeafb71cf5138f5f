import { role as roleMessages } from '@/modules/protocol/role'
import type { Int64 } from '@/utils/Int64'
import { answering } from '../answering'
import { change, recordsOf, removeExpired, stacksOf } from '../bag'
import type { Feature, RoleData } from '../features'
import { lineUps } from '../lineUps'
import type { Role } from '../roles'
import { int64Of, mapOf } from '../wire'

const NOT_HELD = 1

function roleData(role: Role): RoleData {
  return { roleItemInfo: recordsOf(role, stacksOf(role)), battlearray: arraysOf(role) }
}

const messages = answering(roleMessages, {
  __cs__p_role_itemlock: ({ itemUUID }, { role }) => lock(role, itemUUID, true),
  __cs__p_role_itemunlock: ({ itemUUID }, { role }) => lock(role, itemUUID, false),
})

export const feature: Feature = { messages, roleData, heartbeat: removeExpired }

/** The line-ups as messages tell them. Slots count from 1. */
function arraysOf(role: Role): RoleData['battlearray'] {
  const { chosen, arrays } = lineUps(role)
  const stacks = stacksOf(role)
  const slot = (heroId: number) => ({ heroUUID: int64Of(stacks.find(({ id }) => id === heroId)?.uuid ?? 0) })
  const slots = (heroIds: number[]) => ({ indexData: mapOf(heroIds.map((id, i) => [i + 1, slot(id)])) })
  return {
    defineID: chosen,
    idData: mapOf(Object.entries(arrays).map(([id, heroIds]) => [Number(id), slots(heroIds)])),
  }
}

function lock(role: Role, uuid: Int64, locked: boolean): { errorcode: number } {
  const stack = stacksOf(role).find(each => uuid.equal(int64Of(each.uuid)))
  if (!stack) return { errorcode: NOT_HELD }
  stack.locked = locked
  change(role, [stack])
  return { errorcode: 0 }
}
