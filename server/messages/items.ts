import { role as roleMessages } from '@/modules/protocol/role'
import type { Int64 } from '@/utils/Int64'
import { answering, DONE } from '../answering'
import { change, recordsOf, removeExpired, stackOf, stacksOf } from '../bag'
import type { Feature, RoleData } from '../features'
import type { Role } from '../roles'

const NOT_HELD = 1

function roleData(role: Role): RoleData {
  return { roleItemInfo: recordsOf(role, stacksOf(role)) }
}

const messages = answering(roleMessages, {
  __cs__p_role_itemlock: ({ itemUUID }, { role }) => lock(role, itemUUID, true),
  __cs__p_role_itemunlock: ({ itemUUID }, { role }) => lock(role, itemUUID, false),
})

export const feature: Feature = { messages, roleData, heartbeat: removeExpired }

function lock(role: Role, uuid: Int64, locked: boolean): { errorcode: number } {
  const stack = stackOf(role, uuid)
  if (!stack) return { errorcode: NOT_HELD }
  stack.locked = locked
  change(role, [stack])
  return DONE
}
