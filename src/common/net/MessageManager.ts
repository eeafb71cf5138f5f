import type { Bytes } from '@/engine/Bytes'
import { LogUtils } from '@/utils/LogUtils'
import { single } from '@/utils/single'
import type { Message } from './Message'

type Handler = (content: any) => void

/** Sends messages and hands on those that come. */
export class MessageManager {
  static readonly getInstance = single(() => new MessageManager())

  private readonly registered = new Map<number, { message: Message; handler: Handler }>()

  registerMsg(message: Message, handler: Handler): void {
    this.registered.set(message.id, { message, handler })
  }

  loadMsg(_content: unknown, message: Message): void {
    LogUtils.warn(`Message ${message.id} has no connection`)
  }

  recieveByteArray(bytes: Bytes): void {
    const id = bytes.readUnsignedInt()
    const known = this.registered.get(id)
    if (known) known.handler(known.message.reply!.decode(bytes))
    else LogUtils.warn(`Message ${id} is unknown`)
  }
}
