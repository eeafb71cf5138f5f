import { SceneControl } from '@/common/scene/SceneControl'
import { AlertControl } from '@/modules/alert/panel_normal_alert/AlertControl'
import { single } from '@/utils/single'
import { WaitOverlay } from './WaitOverlay'

/** Covers the screen while the game server owes a reply that the player waits for. */
export class GameSubloadingProtocolControl extends WaitOverlay {
  static readonly getInstance = single(() => new GameSubloadingProtocolControl())

  /** What happens when no reply comes. Whoever takes the connection up again puts itself here. */
  connection = {
    /** Whether the player already sees that it is being taken up, and may have to answer. */
    isShown: (): boolean => false,
    triggerOpenOffNetPanel: (): void => {},
  }

  override show(): void {
    if (!this.connection.isShown()) super.show()
  }

  protected readonly patience = 16_000

  protected timedOut(): void {
    SceneControl.getInstance().isSpecialCannotRemoveByClickModal = true
    AlertControl.getInstance().hideUI()
    this.connection.triggerOpenOffNetPanel()
  }
}
