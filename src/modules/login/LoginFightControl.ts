import type { Closing, IDataReciever } from '@/common/net/IDataReciever'
import { MessageManager } from '@/common/net/MessageManager'
import { SocketClient, SocketType, WISHED } from '@/common/net/SocketClient'
import type { PTCL_S_Match_Result } from '@/modules/protocol/match'
import { LogUtils } from '@/utils/LogUtils'
import { single } from '@/utils/single'

/** Owns the connection to the fight server of a network battle. */
export class LoginFightControl implements IDataReciever {
  static readonly getInstance = single(() => new LoginFightControl())

  /** Logs in to the fight server, as the first message there. The battle puts itself here. */
  requestFight_role_login = (_match: PTCL_S_Match_Result): void => {}

  /** The fight server has never answered. */
  onUnreachable = (): void => {}

  private m_serviceData: PTCL_S_Match_Result | undefined
  private hasAnswered = false

  /** Where a secure connection is asked for, the server has another address for it. */
  connectServer(match: PTCL_S_Match_Result): void {
    this.m_serviceData = match
    this.hasAnswered = false
    const isSecure = SocketClient.contentHeader === 'wss'
    const host = isSecure ? match.fightServerIpSSL : match.fightServerIp
    const port = String(isSecure ? match.fightServerPortSSL : match.fightServerPort)
    LogUtils.info(`LoginPvpControl connect  ip:${host}, port:${port}`)
    const manager = MessageManager.getInstance()
    manager.getSocketByType(SocketType.fight).reciever = this
    manager.connectSocket(host, port, SocketType.fight)
  }

  close(): void {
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
    if (!this.hasAnswered) this.onUnreachable()
  }

  onSecurityError(): void {}

  recieveString(): void {}

  recieveByteArray(bytes: Uint8Array): void {
    this.hasAnswered = true
    MessageManager.getInstance().recieveByteArray(bytes)
  }
}
