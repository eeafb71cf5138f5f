import { isBuilt } from '@/common/scene/filesOf'
import { GameSubloadingControl } from '@/common/subloading/GameSubloadingControl'
import type { ISubloading, SubloadItem } from '@/common/subloading/ISubloading'
import { GlobalModResList } from '@/globals/GlobalModResList'
import { PageGlobals } from '@/globals/PageGlobals'
import { SendLogin } from '@/modules/protocol/login'

/** The server has let the role in: loads what its data are read with, then asks for them. */
export class SubloadingConfig implements ISubloading {
  static show(): void {
    GameSubloadingControl.getInstance().start(new SubloadingConfig())
  }

  static requestSynRoleData(): void {
    SendLogin.__cs__p_role_synroledata({ clientVer: PageGlobals.getVersion() })
  }

  getSubloadlist(): readonly SubloadItem[] {
    return GlobalModResList.list_game_config1.filter(isBuilt)
  }

  onloadComplete(): void {
    SubloadingConfig.requestSynRoleData()
  }
}
