import { randomInt } from 'node:crypto'
import { isAllowedName } from '@/modules/createrole/roleName'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { login, type PTCL_C_Login_Validate } from '@/modules/protocol/login'
import { Int64 } from '@/utils/Int64'
import type { Account, Accounts } from '../accounts'
import { answering, DONE } from '../answering'
import { attributes } from '../attributes'
import { catchUp } from '../days'
import { type Feature, tellFeatures } from '../features'
import type { Player } from '../player'
import { isShutOut, takeChannelWord } from '../playTime'
import { placeIn, type Role, worldOf } from '../roles'
import { grantShares } from '../shares'
import { now, present } from '../time'
import { int64Of, mapOf } from '../wire'
import { isOpen, zones } from '../zones'

const Created = { done: 0, nameTaken: -1, nameInvalid: -2 } as const

const roleOf = ({ account, zone, game }: Player): Role | undefined =>
  account && game.accounts.roleOf(account, zone)

/** The web service has signed a player's login. Developers name a platform, and bring a password instead. */
function accountOf(accounts: Accounts, asked: PTCL_C_Login_Validate): Account | undefined {
  const { accountname, password, platformID, time, sign } = asked
  if (sign) return accounts.known(accountname, time, sign)
  return accountname && platformID ? accounts.login(`developer ${accountname}`, password) : undefined
}

const messages = answering(login, {
  __cs__p_login_validate(asked, player) {
    // One connection is one account's, in one zone.
    const mayEnter = !player.account && isOpen(asked.zone)
    const account = mayEnter ? accountOf(player.game.accounts, asked) : undefined
    if (account) player.enter(account, asked.zone)
    const key = randomInt(1, 2 ** 32)
    player.afterReply(() => {
      player.frames.key = key
    })
    return { key, serverUTCTime: now(), isSucceed: account ? 1 : 0 }
  },

  __cs__p_login_requestrole(_, player) {
    const role = roleOf(player)
    if (!role) return {}
    if (isShutOut(role)) return { bIndulge: true }
    const roleID = int64Of(role.id)
    const level = attributes(role)[Attr.ROLE_ATTR_LEVEL]
    const showID = String(Int64.NumberToShowID(roleID))
    return { roles: mapOf([[roleID, { roleID, showID, name: role.name, level }]]) }
  },

  __cs__p_login_createrole({ name, sex }, player) {
    if (roleOf(player)) return undefined
    if (!isAllowedName(name)) return { result: Created.nameInvalid }
    const { account, zone, game } = player
    const world = game.accounts.world(zone)
    if (world.named(name)) return { result: Created.nameTaken }
    if (!game.accounts.hasName(account!)) return undefined
    const kind = zones.find(({ zoneid }) => zoneid === zone)?.hasVeterans ? 'veteran' : undefined
    const role: Role = { id: world.newRoleId(), zone, name, created: now(), kind, kept: {} }
    game.accounts.addRole(account!, role)
    placeIn(world, role)
    attributes(role)[Attr.ROLE_ATTR_SEX] = sex === 1 ? 1 : 0
    grantShares([role])
    if (!kind && game.hasTutorial) tellFeatures('newcomer', role)
    return { result: Created.done, name, roleId: int64Of(role.id) }
  },

  __cs__p_login_chooserole({ roleId }, player) {
    const role = roleOf(player)
    if (!role || !int64Of(role.id).equal(roleId)) return undefined
    takeChannelWord(role, player.account!)
    if (isShutOut(role)) return undefined
    player.chosen = role
    player.knowsRole = false
    role.entered = now()
    // Before the role is present, nothing is told of what these change: the role's data bring it.
    grantShares([role])
    catchUp(role)
    worldOf(role).present.set(role, player)
    player.afterReply(() => player.send(login.Role_RoleEnterLogic, {}))
    return DONE
  },

  __cs__p_login_ping(_, player) {
    if (!player.isPresent) return
    // A device's clock may have been set anew meanwhile.
    player.send(login.Role_ModifyTime, { currTime: present() })
    tellFeatures('heartbeat', player.role)
  },
})

export const feature: Feature = { messages }
