import { MessageManager } from '@/common/net/MessageManager'
import { SocketType } from '@/common/net/SocketClient'
import { Aging } from '@/common/time/Aging'
import { timer } from '@/engine/Timer'
import { PTCL_C_Login_Ping, SendLogin } from '@/modules/protocol/login'
import { single } from '@/utils/single'

/** The server's clock may be a little behind. */
const CLOCK_ENDED_MS = 1000

/**
 * Tells the server every now and then that the player is still there, and notices when the server no longer is.
 * The server then tells what time has brought or ended: who has watched a clock run out doesn't wait for that.
 */
export class PingControl {
  static readonly getInstance = single(() => new PingControl())

  private readonly _pingInterval = 50_000
  private _isStart = false
  private _data: PTCL_C_Login_Ping | undefined

  start(): void {
    if (this._isStart) return
    this._isStart = true
    timer.loop(this._pingInterval, this, this.onPingInterval)
    Aging.getInstance().on('CLOCK_ENDED', this, () => timer.once(CLOCK_ENDED_MS, this, this.askNow))
  }

  stop(): void {
    this._isStart = false
    timer.clear(this, this.onPingInterval)
    Aging.getInstance().offAllCaller(this)
  }

  /** For a player who was away: the answer also tells whether the device's clock was set meanwhile. */
  askNow(): void {
    if (this._isStart) this.onPingInterval()
  }

  onPingInterval(): void {
    this._data ??= new PTCL_C_Login_Ping()
    SendLogin.__cs__p_login_ping(this._data)
    MessageManager.getInstance().getSocketByType(SocketType.logic).expectWord()
  }
}
