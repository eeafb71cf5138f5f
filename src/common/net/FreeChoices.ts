import type { Given, Message } from './Message'
import { MessageManager } from './MessageManager'

/**
 * What costs nothing shows at the tap, and nobody waits for the server's word: line-ups, clothes, heads, whom to ask for
 * friendship. A store keeps what the server has told, and shows it with what was asked for since:
 *
 *     private readonly choices = new FreeChoices<Outfit>(() => this.event('CLOSET_CHANGE'))
 *
 *     wear(position: number, id: number): void {
 *       this.choices.ask(closet.Role_Wear, { id }, worn => ({ ...worn, [position]: id }))
 *     }
 *     get worn(): Outfit {
 *       return this.choices.over(this.role.worn)
 *     }
 *
 * The message is a `request`. The server tells what has changed before it answers, or in the answer. What it refuses is then
 * as before.
 */
export class FreeChoices<Told> {
  private asked: { readonly id: number; readonly change: (told: Told) => Told }[] = []

  constructor(private readonly changed: () => void) {}

  /** What the server has told, as it will be once all is granted. */
  over(told: Told): Told {
    return this.asked.reduce((record, { change }) => change(record), told)
  }

  /** Without a connection nothing is sent, so nothing shows either. */
  ask<Asked>(message: Message<Asked>, content: Given<Asked>, change: (told: Told) => Told): void {
    const { id } = message
    const messages = MessageManager.getInstance()
    messages.loadMsg(content, message)
    if (!messages.isUnanswered(message)) return
    messages.settled.on(String(id), this, this.answered, [id])
    messages.settled.on(MessageManager.EVENT_GIVEN_UP, this, this.giveUp)
    this.asked.push({ id, change })
    this.changed()
  }

  /** Answers come in the order of the questions. */
  private answered(id: number): void {
    const first = this.asked.find(one => one.id === id)
    this.keep(this.asked.filter(one => one !== first))
  }

  private giveUp(): void {
    this.keep([])
  }

  private keep(asked: typeof this.asked): void {
    const isLess = asked.length < this.asked.length
    this.asked = asked
    if (isLess) this.changed()
  }
}
