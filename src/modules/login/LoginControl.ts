import type { Closing, IDataReciever } from '@/common/net/IDataReciever'
import { MessageManager } from '@/common/net/MessageManager'
import { NetCommon } from '@/common/net/NetCommon'
import { type SocketClient, SocketType, WISHED } from '@/common/net/SocketClient'
import { serverSeconds } from '@/common/time/serverClock'
import { Dispatcher } from '@/engine/Dispatcher'
import { timer } from '@/engine/Timer'
import { callPage, PageGlobals } from '@/globals/PageGlobals'
import { word } from '@/globals/word'
import { AlertButtons, AlertControl } from '@/modules/alert/panel_normal_alert/AlertControl'
import { GameState, GameStateControl } from '@/modules/gamestate/GameStateControl'
import { login, type PTCL_S_Login_ValidateOnline, SendLogin } from '@/modules/protocol/login'
import { ServerListRequestControl } from '@/modules/servechoose/ServerListRequestControl'
import type { VOServe } from '@/modules/servechoose/vos/VOServe'
import { VOServeControl } from '@/modules/servechoose/vos/VOServeControl'
import { go } from '@/modules/utils/go'
import { LogUtils } from '@/utils/LogUtils'
import { single } from '@/utils/single'
import { takeNewBuild } from './takeNewBuild'

/** A server that takes longer to let the player in won't any more. */
const PATIENCE_MS = 16_000
/** What the web service has signed runs out after some hours. A refusal before that has another reason. */
const SURELY_GOOD_SECONDS = 60 * 60
const BATTLES: readonly number[] = [GameState.battle, GameState.secondBattle]
/** Without an answer to these the login can't go on. */
const STEPS: readonly number[] = [
  login.Login_Validate.id,
  login.Login_RequestRole.id,
  login.Login_ChooseRole.id,
  login.Role_SynRoleData.id,
]

const state = (): number => GameStateControl.getInstance().getTypeStateCurrent()

type LoginEvent =
  /** `isConnecting` has changed. */
  | 'EVENT_CHANGE'
  /** A new role can't be called so. */
  | 'EVENT_NAME_REFUSED'

/** Owns the connection to the game server, and logs the player in on it. `loginReplies` carries the talk on. */
export class LoginControl extends Dispatcher<LoginEvent> implements IDataReciever {
  static readonly getInstance = single(() => new LoginControl())
  static readonly LOGOUT = 0
  static readonly LOGIN_SUCCESS = 1

  loginState: number = LoginControl.LOGOUT
  /** The fight server is told it too. */
  _platformId = 0
  /** The account is banned, for so many seconds more. */
  isForbidLoginTimeRemaining = false
  m_forbidLoginTimeRemaining = 0
  /** From the call of the server until the next screen has the player, or the login has failed. */
  isConnecting = false

  private serve: VOServe | undefined
  private developer: { accountname: string; password: string } | undefined
  private isInBattle = false
  private isAskingHost = false
  private isRenewed = false

  constructor() {
    super()
    const logic = MessageManager.getInstance().getSocketByType(SocketType.logic)
    logic.on('EVENT_REFUSED', this, this.onRefused)
    GameStateControl.getInstance().on('EVENT_WHEN_SWITCH', this, () => {
      this.isInBattle = false
    })
  }

  /** Whether this is a login by itself in the middle of a battle, which goes on meanwhile. */
  isAutoPve(): boolean {
    return this.isInBattle
  }

  /** The battle has been taken up again, and its messages count as before. */
  backInBattle(): void {
    this.isInBattle = false
  }

  /** Logs in to the chosen zone: as a developer, or without a name as whom the host has let in. */
  connectServer(name: string | null, password: string | null, platformId = this._platformId): void {
    this._platformId = platformId
    this.developer = name ? { accountname: name, password: password ?? '' } : undefined
    this.serve = VOServeControl.getInstance().getLastSelectServe()
    this.isRenewed = false
    if (!PageGlobals.hasHostLogin() || !this.serve) return void this.connect()
    this.setConnecting(true)
    this.isAskingHost = true
    // A host that answers once more starts nothing.
    callPage('__login', { callback: () => this.isAskingHost && this.connect() })
  }

  /** The server has given the player up. Outside a battle everything starts anew, behind the loading screen. */
  logInAgain(): void {
    // A login that failed on its way has told the player so.
    if (!this.serve) return
    callPage('__weChat_Game_BoltLink')
    const states = GameStateControl.getInstance()
    this.isInBattle = BATTLES.includes(state())
    this.isRenewed = false
    if (!this.isInBattle) {
      states.clearWhenResetGameToLogin()
      states.switchState(GameState.loading)
      void takeNewBuild()
    }
    this.connect()
  }

  /** The server doesn't let the player in. Whoever left the page open since yesterday gets a new login without a word. */
  refuse(): void {
    const isOld = serverSeconds() - Number(this.serve?.time) > SURELY_GOOD_SECONDS
    if (!isOld || this.isRenewed || this.developer) return void this.logOut(word('RecieveLogin_validata'))
    this.isRenewed = true
    const serves = VOServeControl.getInstance()
    serves.once('EVENT_CHANGE', this, () => {
      if (!this.isConnecting) return
      this.serve = serves.getLastSelectServe()
      this.connect()
    })
    ServerListRequestControl.getInstance().requestServerList()
  }

  /** The server has let the player in, to their role or to make one. */
  arrive(): void {
    VOServeControl.getInstance().playing = this.serve
    this.setConnecting(false)
  }

  /** Ends the login, and leaves the player at the server choice. With a reason, they read it there. */
  logOut(reason?: string): void {
    this.serve = undefined
    this.setConnecting(false)
    this.loginState = LoginControl.LOGOUT
    MessageManager.getInstance().closeSocket()
    if (state() === GameState.serverChoice) ServerListRequestControl.getInstance().refresh()
    else if (state() !== GameState.developerLogin) go.login()
    if (reason) AlertControl.getInstance().alertOnlyText(reason, AlertButtons.confirm)
  }

  /** The server has checked once more who plays. */
  resetLoginValidateOnline({ isSucceed }: PTCL_S_Login_ValidateOnline): void {
    if (isSucceed !== 1) this.logOut(word('RecieveLogin_validata'))
  }

  // --- for the connection ---

  onConnect(): void {
    const { zoneid, accountname, time, sign, sdkID } = this.serve!
    SendLogin.__cs__p_login_validate({
      ...(this.developer ?? {
        accountname,
        time: Number(time),
        sign,
        sdkID,
        loginKey: PageGlobals.getLoginKey(),
      }),
      zone: zoneid,
      platformID: this._platformId,
      clientVer: PageGlobals.getVersion(),
    })
  }

  onClose(_client: SocketClient, how: Closing): void {
    this.loginState = LoginControl.LOGOUT
    if (how === WISHED) this.setConnecting(false)
    else if (this.isConnecting) this.giveUp()
  }

  onIOError(): void {
    LogUtils.warn('The game server cannot be reached')
  }

  onSecurityError(): void {}

  recieveString(): void {}

  recieveByteArray(bytes: Uint8Array): void {
    MessageManager.getInstance().recieveByteArray(bytes)
  }

  private connect(): void {
    if (!this.serve) {
      this.giveUp()
      return
    }
    const manager = MessageManager.getInstance()
    NetCommon.noServer = false
    manager.getSocketByType(SocketType.logic).reciever = this
    manager.connectSocket(this.serve.serveIP, this.serve.port, SocketType.logic)
    this.setConnecting(true)
  }

  private setConnecting(isConnecting: boolean): void {
    this.isConnecting = isConnecting
    this.isAskingHost = false
    if (isConnecting) timer.once(PATIENCE_MS, this, this.giveUp)
    else timer.clear(this, this.giveUp)
    this.event('EVENT_CHANGE')
  }

  private onRefused(id: number): void {
    if (STEPS.includes(id)) this.logOut(word('RecieveLogin_validata'))
  }

  private giveUp(): void {
    if (!this.isAskingHost) return void this.logOut(word('login_server_unreachable'))
    // The player may still be typing in the host's own login. Its answer counts, however late, and so does another tap.
    this.setConnecting(false)
    this.isAskingHost = true
  }
}
