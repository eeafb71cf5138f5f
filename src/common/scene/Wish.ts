import type { Message } from '@/common/net/Message'
import { MessageManager } from '@/common/net/MessageManager'
import { SocketType } from '@/common/net/SocketClient'
import { PanelSubloadingControl } from '@/common/subloading/PanelSubloadingControl'
import { SceneControl } from './SceneControl'

/**
 * A tap has asked the server for what a panel is to show. The sign of waiting turns until the answer is there, and whoever
 * opens something else meanwhile isn't called back from it.
 */
export class Wish {
  private readonly open = SceneControl.getInstance().scenes()
  private readonly line = MessageManager.getInstance().getSocketByType(SocketType.logic)

  constructor(asked: Message) {
    PanelSubloadingControl.getInstance().begin(this)
    this.line.on('EVENT_REFUSED', this, (id: number) => id === asked.id && this.end())
  }

  /** The answer is there. Tells whether it is still to be shown. */
  end(): boolean {
    this.line.offAllCaller(this)
    const isAwaited = PanelSubloadingControl.getInstance().end(this)
    return (
      isAwaited &&
      SceneControl.getInstance()
        .scenes()
        .every(scene => this.open.includes(scene))
    )
  }
}
