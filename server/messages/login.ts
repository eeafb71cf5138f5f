import { randomInt } from 'node:crypto'
import { faultOfName } from '@/modules/createrole/roleName'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { login, type PTCL_C_Login_Validate } from '@/modules/protocol/login'
import { Int64 } from '@/utils/Int64'
import type { Account, Accounts } from '../accounts'
import { answering } from '../answering'
import { attributes } from '../attributes'
import { heartbeat } from '../messages'
import type { Player } from '../player'
import type { Role } from '../roles'
import { int64Of, mapOf, now } from '../wire'
import { isOpen } from '../zones'

const Created = { done: 0, nameTaken: -1, nameInvalid: -2 } as const
/** Signs that nobody sees, and those that markup is made of. */
const FORBIDDEN = /[\p{C}[\]<>]/u

/** The zone's number stands in the upper digits of a role's id, where players see it too. */
const idOf = (zone: number, serial: number): string =>
  String(BigInt(1000 + zone) * BigInt(Int64.CONFIG_LONGLONG_AND_INT_SPLIT_NUM) + BigInt(serial))

const roleOf = ({ account, zone }: Player): Role | undefined =>
  account?.roles?.find(role => role.zone === zone)

/** The web service has signed a player's login. Developers name a platform, and bring a password instead. */
function accountOf(accounts: Accounts, asked: PTCL_C_Login_Validate): Account | undefined {
  const { accountname, password, platformID, time, sign } = asked
  if (sign) return accounts.known(accountname, time, sign)
  return accountname && platformID ? accounts.login(`developer ${accountname}`, password) : undefined
}

export const messages = answering(login, {
  __cs__p_login_validate(asked, player) {
    // One connection is one account's, in one zone.
    const mayEnter = !player.account && isOpen(asked.zone)
    const account = mayEnter ? accountOf(player.game.accounts, asked) : undefined
    if (account) player.enter(account, asked.zone)
    player.key = randomInt(1, 2 ** 32)
    return { key: player.key, serverUTCTime: now(), isSucceed: account ? 1 : 0 }
  },

  __cs__p_login_requestrole(_, player) {
    const role = roleOf(player)
    if (!role) return {}
    const roleID = int64Of(role.id)
    const level = attributes(role)[Attr.ROLE_ATTR_LEVEL]
    const showID = String(Int64.NumberToShowID(roleID))
    return { roles: mapOf([[roleID, { roleID, showID, name: role.name, level }]]) }
  },

  __cs__p_login_createrole({ name, sex }, player) {
    if (roleOf(player)) return undefined
    if (faultOfName(name) || FORBIDDEN.test(name)) return { result: Created.nameInvalid }
    const { account, zone, game } = player
    const others = game.accounts.rolesIn(zone)
    if (others.some(other => other.name.toLowerCase() === name.toLowerCase()))
      return { result: Created.nameTaken }
    const role: Role = { id: idOf(zone, others.length + 1), zone, name, created: now(), kept: {} }
    attributes(role)[Attr.ROLE_ATTR_SEX] = sex === 1 ? 1 : 0
    account!.roles = [...(account!.roles ?? []), role]
    game.accounts.changed()
    return { result: Created.done, name, roleId: int64Of(role.id) }
  },

  __cs__p_login_chooserole({ roleId }, player) {
    const role = roleOf(player)
    if (!role || !int64Of(role.id).equal(roleId)) return undefined
    player.chosen = role
    player.role.entered = now()
    player.afterReply(() => player.send(login.Role_RoleEnterLogic, {}))
    return { errorcode: 0 }
  },

  __cs__p_login_ping(_, player) {
    heartbeat(player)
  },
})
