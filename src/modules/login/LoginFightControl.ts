import type { Closing, IDataReciever } from '@/common/net/IDataReciever'
import { MessageManager } from '@/common/net/MessageManager'
import { SocketClient, SocketType, WISHED } from '@/common/net/SocketClient'
import { timer } from '@/engine/Timer'
import type { PTCL_S_Match_Result } from '@/modules/protocol/match'
import { LogUtils } from '@/utils/LogUtils'
import { single } from '@/utils/single'

/** While the game's own line is sound, the fight server is called so often again. */
const FURTHER_CALLS = 2
const PAUSE_MS = 1000

const logic = () => MessageManager.getInstance().getSocketByType(SocketType.logic)

/** Owns the connection to the fight server of a network battle. */
export class LoginFightControl implements IDataReciever {
  static readonly getInstance = single(() => new LoginFightControl())

  /** Logs in to the fight server, as the first message there. The battle puts itself here. */
  requestFight_role_login = (_match: PTCL_S_Match_Result): void => {}

  /** The fight server has never answered. */
  onUnreachable = (): void => {}

  private m_serviceData: PTCL_S_Match_Result | undefined
  private hasAnswered = false
  private callsLeft = 0

  /** Where a secure connection is asked for, the server has another address for it. */
  connectServer(match: PTCL_S_Match_Result): void {
    timer.clear(this, this.callAgain)
    this.m_serviceData = match
    this.hasAnswered = false
    this.callsLeft = FURTHER_CALLS
    this.call(match)
  }

  private call(match: PTCL_S_Match_Result): void {
    const isSecure = SocketClient.contentHeader === 'wss'
    const host = isSecure ? match.fightServerIpSSL : match.fightServerIp
    const port = String(isSecure ? match.fightServerPortSSL : match.fightServerPort)
    LogUtils.info(`LoginPvpControl connect  ip:${host}, port:${port}`)
    const manager = MessageManager.getInstance()
    manager.getSocketByType(SocketType.fight).reciever = this
    manager.connectSocket(host, port, SocketType.fight)
  }

  close(): void {
    timer.clear(this, this.callAgain)
    MessageManager.getInstance().getSocketByType(SocketType.fight).close()
  }

  getFightToken(): string | undefined {
    return this.m_serviceData?.fightToken
  }

  onConnect(): void {
    LogUtils.info(' LoginPvpControl onConnectHandler!!')
    this.requestFight_role_login(this.m_serviceData!)
  }

  onIOError(): void {
    LogUtils.info(' LoginPvpControl onIOErrorFunc!!')
  }

  onClose(_client: SocketClient, how: Closing): void {
    if (how === WISHED) return
    const { code, reason, wasClean } = how
    LogUtils.info(' LoginPvpControl onCloseFunc!!')
    LogUtils.error(`战斗服务器断开：onCloseFunc!! code:${code} reason:${reason} wasClean:${wasClean}`)
    if (this.hasAnswered) return
    // The battle begins without who is in a tunnel, and must not be lost for it.
    const isInTunnel = logic().isBroken
    // A device may not have noticed yet that the game's own line is dead too.
    if (!isInTunnel && this.callsLeft === FURTHER_CALLS) logic().renew()
    if (isInTunnel || this.callsLeft-- > 0) timer.once(PAUSE_MS, this, this.callAgain)
    else this.onUnreachable()
  }

  /** Who has been logged out meanwhile is led into the battle by their next login. */
  private callAgain(): void {
    if (logic().isOpen) this.call(this.m_serviceData!)
  }

  onSecurityError(): void {}

  recieveString(): void {}

  recieveByteArray(bytes: Uint8Array): void {
    this.hasAnswered = true
    MessageManager.getInstance().recieveByteArray(bytes)
  }
}
