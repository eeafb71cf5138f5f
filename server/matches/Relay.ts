import type { Codec, Given, Message } from '@/common/net/Message'
import { fight as messages, type PTCL_C_Fight_Expression } from '@/modules/protocol/fight'
import { blocks } from '../people'
import type { Field } from './Field'
import { roleAt } from './Match'
import { hears, type Post } from './Post'

/** What one client says to the other. It is passed on as it is told: both compute the whole battle. */
export class Relay {
  constructor(private readonly field: Field) {}

  /** To the other client, if the sender is heard. */
  pass<R>(post: Post, message: Message & { reply: Codec<R> }, content: Given<R>): void {
    const other = this.field.otherOf(post)
    if (this.field.isHeard(post) && other && hears(other)) other.line?.send(message, content)
  }

  /** Emotes and quick words. Rivals can't be chosen, but whom a player has blocked says nothing to them. */
  express(post: Post, { type, contentId }: PTCL_C_Fight_Expression): void {
    const { world } = this.field
    const [speaker, listener] = [post, this.field.otherOf(post)].map(each => each && roleAt(world, each.seat))
    if (speaker && listener && blocks(listener, speaker)) return
    this.pass(post, messages.Fight_Expression, { roleID: post.roleID, type, contentId })
  }

  /** Kept, so that a player who comes back hears it too. */
  voice(post: Post, muteConfig: number): void {
    post.voice = muteConfig
    this.tellVoice(post)
  }

  tellVoice(post: Post): void {
    const other = this.field.otherOf(post)
    if (post.voice !== undefined && other && hears(other))
      other.line?.send(messages.Fight_Chat_Mute_Config_SYNC, { roleID: post.roleID, muteConfig: post.voice })
  }
}
