import { PageGlobals } from '@/globals/PageGlobals'
import { checkLiveMasterID } from '@/modules/game_live_tv/checkLiveMasterID'
import { MeControl } from '@/modules/me_data/MeControl'
import { PlatformSdkControl } from '@/modules/platform_sdk/PlatformSdkControl'
import { SendRole } from '@/modules/protocol/role'
import { go } from '@/modules/utils/go'
import { LogUtils } from '@/utils/LogUtils'

export const IntoGame = { usual: 0, roomFight: 1, bindMaster: 2, oneTapRoomFight: 3 } as const

/** Acts on what the page was opened for, whenever the player comes home. */
export class IntoGameCaseMediator {
  /** One of `IntoGame`, as last read. */
  static intoType = 0

  /** Coming home binds no master: the login has done it (`VODeedFriendControl`). A manual check for just that does. */
  static checkIntoGame(isManual = false, checkType = 0): void {
    const type = PageGlobals.getIntoGameType()
    IntoGameCaseMediator.intoType = type
    LogUtils.log('checkIntoGame', type, isManual, checkType)
    const shareRoleID = PageGlobals.getShareDeedFriendMasterID()
    if (isOtherPlayer(shareRoleID)) SendRole.__cs__p_role_shareenter({ shareRoleID })
    checkLiveMasterID()
    if (type === IntoGame.roomFight || type === IntoGame.oneTapRoomFight) {
      go.sharedRoom()
      // Or the player would knock at the same room after every battle.
      PlatformSdkControl.getInstance().resetFightRoomParam()
    } else if (type === IntoGame.bindMaster && isManual && checkType === type) {
      go.bindMaster()
      PlatformSdkControl.getInstance().resetIntoGameType()
    }
  }
}

/** Ids are too long for numbers. A share names its sender by the id that players see. */
function isOtherPlayer(id: string): boolean {
  if (!/^\d+$/.test(id)) return false
  const { roleId, strId } = MeControl.getInstance().voRole
  return !['0', strId, String(roleId.toBigInt())].includes(String(BigInt(id)))
}
