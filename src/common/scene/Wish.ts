import { PanelSubloadingControl } from '@/common/subloading/PanelSubloadingControl'
import { SceneControl } from './SceneControl'

/**
 * A tap has asked the server for what a panel is to show. The sign of waiting turns until the answer is there, and whoever
 * opens something else meanwhile isn't called back from it.
 */
export class Wish {
  private readonly open = SceneControl.getInstance().scenes()

  constructor() {
    PanelSubloadingControl.getInstance().begin(this)
  }

  /** The answer is there. Tells whether it is still to be shown. */
  end(): boolean {
    const isAwaited = PanelSubloadingControl.getInstance().end(this)
    return (
      isAwaited &&
      SceneControl.getInstance()
        .scenes()
        .every(scene => this.open.includes(scene))
    )
  }
}
