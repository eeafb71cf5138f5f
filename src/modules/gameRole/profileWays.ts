import { Wish } from '@/common/scene/Wish'
import { onDemand, panelOnDemand } from '@/common/subloading/onDemand'
import { hint } from '@/modules/hint/hint'
import type { Head } from '@/modules/panels/showHead'
import type { PTCL_T_Role_Abstract } from '@/modules/protocol/records'
import { type PTCL_S_Role_GetRoleSimpleInfo, role, SendRole } from '@/modules/protocol/role'
import { Int64 } from '@/utils/Int64'

const withOther = onDemand(() => import('./CheckRoleInfoControl'))
const withGone = onDemand(() => import('./panel_roleInfo_null/RoleInfoNullControl'))

/** For a page with a list of players. */
export const fetchProfile = (): void =>
  withOther.whenIdle(({ CheckRoleInfoControl }) => CheckRoleInfoControl.getInstance())

/** What a list knows of a player. */
export interface KnownPlayer extends Head {
  readonly roleID: Int64
  readonly nickName: string
  readonly sociatyName?: string
}

interface LookUp {
  readonly showID: string
  readonly wish: Wish
  found(player: PTCL_T_Role_Abstract): void
  missing(): void
}

/** Only the last one counts: the player has lost interest in those before. */
let pending: LookUp | undefined

export function lookUp(
  showID: string,
  found: LookUp['found'],
  missing = () => hint('friend_sreach_error'),
): void {
  pending?.wish.end()
  pending = { showID, found, missing, wish: new Wish(role.Role_GetRoleSimpleInfo) }
  SendRole.__cs__p_role_getrolesimpleinfo({ showID })
}

export function receiveSimpleInfo({ errorcode, showID, roleAbstract }: PTCL_S_Role_GetRoleSimpleInfo): void {
  const asked = pending
  if (asked?.showID !== showID) return
  pending = undefined
  if (!asked.wish.end()) return
  if (errorcode) asked.missing()
  else asked.found(roleAbstract)
}

export const openOwnProfile = panelOnDemand(
  () => import('./panel_roleInfo/RoleInfoControl'),
  'RoleInfoControl',
)

/** Of a role that is gone, it shows what the opener has known. */
export function openProfile(player: KnownPlayer, hidesFriendButtons = false): void {
  const showID = String(Int64.NumberToShowID(player.roleID))
  lookUp(
    showID,
    found =>
      withOther(({ CheckRoleInfoControl }) =>
        CheckRoleInfoControl.getInstance().openScene(found, hidesFriendButtons),
      ),
    () => withGone(({ RoleInfoNullControl }) => RoleInfoNullControl.getInstance().openScene(player, showID)),
  )
}
