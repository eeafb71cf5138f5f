import { login } from '@/modules/protocol/login'
import { role as roleMessages } from '@/modules/protocol/role'
import { Int64 } from '@/utils/Int64'
import { answering } from '../answering'
import { attributes } from '../attributes'
import { clientInts } from '../clientInts'
import { askFeatures, type Feature, type RoleData, tellFeatures } from '../features'
import { informationOf } from '../information'
import { fightToRestore, NO_FIGHT } from '../matches/comeBack'
import { openMatchOf } from '../matches/Match'
import { callOff } from '../matches/settle'
import type { Player } from '../player'
import type { Role } from '../roles'
import { logged, now } from '../time'
import { int64Of, merged, numberMapOf } from '../wire'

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

/**
 * The login ends with it, so it must come: a battle of an older version that this one can't take up again counts for
 * nothing.
 */
function tellOfFight(player: Player): void {
  const { role } = player
  try {
    player.send(login.Role_Fight_Reconnect, fightToRestore(role))
  } catch (error) {
    console.error(`The battle of role ${role.id} cannot go on:`, error)
    const match = openMatchOf(role)
    if (match) logged('Its end', () => callOff(role, match))
    player.send(login.Role_Fight_Reconnect, NO_FIGHT)
  }
}

const messages = [
  ...answering(login, {
    __cs__p_role_synroledata(_, player) {
      // Nothing takes as long, and no page needs them twice.
      if (player.knowsRole) return undefined
      const { role } = player
      player.afterReply(() => {
        player.knowsRole = true
        tellFeatures('welcome', role)
        tellOfFight(player)
      })
      return merged(askFeatures('roleData', role))
    },
  }),
  ...answering(roleMessages, {
    __cs__p_role_updateclientint({ intKey, intValue }, player) {
      clientInts(player.role)[intKey] = intValue
    },
    __cs__p_role_clientlog() {},
  }),
]

export const feature: Feature = { messages, roleData }
