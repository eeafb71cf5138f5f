import { isBuilt } from '@/common/scene/filesOf'
import { GameSubloadingControl } from '@/common/subloading/GameSubloadingControl'
import type { ISubloading, SubloadItem } from '@/common/subloading/ISubloading'
import { GlobalModResList } from '@/globals/GlobalModResList'
import { PageGlobals } from '@/globals/PageGlobals'
import { LoginControl } from '@/modules/login/LoginControl'
import { GameInfo, PlatformSdkControl } from '@/modules/platform_sdk/PlatformSdkControl'
import { SendLogin } from '@/modules/protocol/login'

/** The server has let the role in: loads what its data are read with, then asks for them. */
export class SubloadingConfig implements ISubloading {
  static show(): void {
    // A battle that goes on meanwhile has all its files, and the screen.
    if (LoginControl.getInstance().isAutoPve()) SubloadingConfig.requestSynRoleData()
    else GameSubloadingControl.getInstance().start(new SubloadingConfig())
    PlatformSdkControl.getInstance().talkingToTalkingData('init_config_resource')
  }

  static requestSynRoleData(): void {
    PageGlobals.reportTagLoadingGameJS()
    PlatformSdkControl.getInstance().sendInfoAboutGameByGame(GameInfo.loading)
    SendLogin.__cs__p_role_synroledata({ clientVer: PageGlobals.getVersion() })
  }

  getSubloadlist(): readonly SubloadItem[] {
    return GlobalModResList.list_game_config1.filter(isBuilt)
  }

  onloadComplete(): void {
    PlatformSdkControl.getInstance().talkingToTalkingData('init_config_resource_complete')
    SubloadingConfig.requestSynRoleData()
  }
}
