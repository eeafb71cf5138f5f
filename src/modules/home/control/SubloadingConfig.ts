import { CSVControl } from '@/common/configs/CSVControl'
import { XMLControl } from '@/common/configs/XMLControl'
import { askAgain } from '@/common/opening/askAgain'
import { OpeningScreen } from '@/common/opening/OpeningScreen'
import { isBuilt } from '@/common/scene/filesOf'
import { GameSubloadingControl } from '@/common/subloading/GameSubloadingControl'
import type { ISubloading, SubloadItem } from '@/common/subloading/ISubloading'
import { timer } from '@/engine/Timer'
import { GlobalModResList } from '@/globals/GlobalModResList'
import { PageGlobals } from '@/globals/PageGlobals'
import { word } from '@/globals/word'
import { AlertButtons, AlertControl } from '@/modules/alert/panel_normal_alert/AlertControl'
import { LoginControl } from '@/modules/login/LoginControl'
import { GameInfo, PlatformSdkControl } from '@/modules/platform_sdk/PlatformSdkControl'
import { SendLogin } from '@/modules/protocol/login'
import { go } from '@/modules/utils/go'

/** So long the loading screen waits for the role's data. */
const PATIENCE_MS = 30_000
/** So far the tables move the opening screen's bar; home or the story takes it to its end. */
const TABLES_SHARE = 0.4

/** Loads what a role's data are read with. The server has let the role in, so they are asked for then. */
export class SubloadingConfig implements ISubloading {
  readonly openingShare = TABLES_SHARE

  constructor(private readonly goOn = SubloadingConfig.requestSynRoleData) {}

  static show(): void {
    // The title screen may have covered it.
    OpeningScreen.getInstance().beginWait()
    // A battle that goes on meanwhile has all its files, and the screen.
    if (LoginControl.getInstance().isAutoPve()) SubloadingConfig.requestSynRoleData()
    else GameSubloadingControl.getInstance().start(new SubloadingConfig())
    PlatformSdkControl.getInstance().talkingToTalkingData('init_config_resource')
  }

  static requestSynRoleData(): void {
    PageGlobals.reportTagLoadingGameJS()
    PlatformSdkControl.getInstance().sendInfoAboutGameByGame(GameInfo.loading)
    SendLogin.__cs__p_role_synroledata({ clientVer: PageGlobals.getVersion() })
    timer.once(PATIENCE_MS, SubloadingConfig, giveUp)
  }

  /** The data have come, or the player has gone back to the login. */
  static stopWaiting(): void {
    timer.clear(SubloadingConfig, giveUp)
  }

  getSubloadlist(): readonly SubloadItem[] {
    return GlobalModResList.list_game_config1.filter(isBuilt)
  }

  onloadComplete(): void {
    // Packs that turn out to be damaged are fetched anew.
    const isWhole = [CSVControl.getInstance().parse(), XMLControl.getInstance().parse()].every(Boolean)
    if (!isWhole) return void askAgain(() => SubloadingConfig.show())
    OpeningScreen.getInstance().fill(TABLES_SHARE)
    PlatformSdkControl.getInstance().talkingToTalkingData('init_config_resource_complete')
    this.goOn()
  }
}

function giveUp(): void {
  go.login()
  const text = word('net_http_request_timeOut')
  AlertControl.getInstance().alertOnlyText(text, AlertButtons.confirm)
}
