import { login } from '@/modules/protocol/login'
import { role as roleMessages } from '@/modules/protocol/role'
import { Int64 } from '@/utils/Int64'
import { answering } from '../answering'
import { attributes } from '../attributes'
import { clientInts } from '../clientInts'
import { askFeatures, type Feature, type RoleData, tellFeatures } from '../features'
import { informationOf } from '../information'
import { fightToRestore } from '../matches/comeBack'
import type { Role } from '../roles'
import { now } from '../time'
import { int64Of, merged, numberMapOf } from '../wire'

/** So many small numbers a client may have kept. */
const MOST_CLIENT_INTS = 1000

function roleData(role: Role): RoleData {
  const roleId = int64Of(role.id)
  return {
    currTime: now(),
    roleId,
    strId: String(Int64.NumberToShowID(roleId)),
    roleName: role.name,
    roleAttrValue: numberMapOf(attributes(role)),
    information: informationOf(role),
    clientData: { intMap: numberMapOf(clientInts(role)) },
  }
}

const messages = [
  ...answering(login, {
    __cs__p_role_synroledata(_, player) {
      const { role } = player
      player.afterReply(() => {
        tellFeatures('welcome', role)
        player.send(login.Role_Fight_Reconnect, fightToRestore(role))
      })
      return merged(askFeatures('roleData', role))
    },
  }),
  ...answering(roleMessages, {
    __cs__p_role_updateclientint({ intKey, intValue }, player) {
      const ints = clientInts(player.role)
      if (intKey in ints || Object.keys(ints).length < MOST_CLIENT_INTS) ints[intKey] = intValue
    },
    __cs__p_role_clientlog() {},
  }),
]

export const feature: Feature = { messages, roleData }
