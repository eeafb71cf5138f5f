import { login } from '@/modules/protocol/login'
import { role } from '@/modules/protocol/role'
import { Int64 } from '@/utils/Int64'
import { answering } from '../answering'
import { attributes } from '../attributes'
import { type RoleData, welcome, wholeRoleData } from '../messages'
import type { Player } from '../player'
import { kept } from '../roles'
import { int64Of, now, numberMapOf } from '../wire'

/** So many small numbers a client may have kept. */
const MOST_CLIENT_INTS = 1000
const NO_FIGHT_TO_RESTORE = 1

const clientInts = kept('clientInts', (): Record<number, number> => ({}))

export function roleData({ role }: Player): RoleData {
  const roleId = int64Of(role.id)
  return {
    currTime: now(),
    roleId,
    strId: String(Int64.NumberToShowID(roleId)),
    roleName: role.name,
    roleAttrValue: numberMapOf(attributes(role)),
    clientData: { intMap: numberMapOf(clientInts(role)) },
  }
}

export const messages = [
  ...answering(login, {
    __cs__p_role_synroledata(_, player) {
      player.afterReply(() => {
        welcome(player)
        player.send(login.Role_Fight_Reconnect, { ret: NO_FIGHT_TO_RESTORE })
      })
      return wholeRoleData(player)
    },
  }),
  ...answering(role, {
    __cs__p_role_updateclientint({ intKey, intValue }, player) {
      const ints = clientInts(player.role)
      if (intKey in ints || Object.keys(ints).length < MOST_CLIENT_INTS) ints[intKey] = intValue
    },
    __cs__p_role_clientlog() {},
  }),
]
