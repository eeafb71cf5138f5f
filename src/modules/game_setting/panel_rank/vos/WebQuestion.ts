import { MessageManager } from '@/common/net/MessageManager'
import { SocketType } from '@/common/net/SocketClient'
import { HttpRequest } from '@/engine/HttpRequest'
import { perRole } from '@/modules/gamestate/perRole'
import { MeControl } from '@/modules/me_data/MeControl'

/**
 * Asks the web service on behalf of the role. A reply that comes when the role has left is dropped. What a broken line
 * has swallowed is asked again as soon as the line is back.
 */
export class WebQuestion<Reply> {
  private readonly request = new HttpRequest()
  private readonly role = perRole(() => ({
    isOpen: false,
    /** The address that was asked, until it has answered. */
    unanswered: '',
  }))

  /** `answered` gets nothing when there was no usable reply. */
  constructor(private readonly answered: (reply: Reply | undefined) => void) {
    this.request.on('complete', this, (reply: Reply) => {
      this.role.unanswered = ''
      this.end(reply)
    })
    this.request.on('error', this, () => this.end(undefined))
    const line = MessageManager.getInstance().getSocketByType(SocketType.logic)
    line.on('EVENT_HEALED', this, () => this.role.unanswered && this.send())
  }

  get isOpen(): boolean {
    return this.role.isOpen
  }

  ask(url: string, about: Readonly<Record<string, number>> = {}): void {
    const roleid = MeControl.getInstance().voRole.roleId.toBigInt()
    const query = Object.entries({ roleid, ...about }).map(([name, value]) => `${name}=${value}`)
    this.role.unanswered = url && `${url}${url.includes('?') ? '&' : '?'}${query.join('&')}`
    this.send()
  }

  private send(): void {
    this.role.isOpen = true
    if (this.role.unanswered) this.request.send(this.role.unanswered, null, 'get', 'json')
    else this.end(undefined)
  }

  private end(reply: Reply | undefined): void {
    if (!this.role.isOpen) return
    this.role.isOpen = false
    this.answered(reply)
  }
}
