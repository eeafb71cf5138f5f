import { SceneControl } from '@/common/scene/SceneControl'
import { AlertControl } from '@/modules/alert/panel_normal_alert/AlertControl'
import { single } from '@/utils/single'
import { WaitOverlay } from './WaitOverlay'

/** Covers the screen while the game server owes a reply that the player waits for. */
export class GameSubloadingProtocolControl extends WaitOverlay {
  static readonly getInstance = single(() => new GameSubloadingProtocolControl())

  /** What happens when no reply comes. Whoever takes the connection up again puts itself here. */
  connection = {
    /** Whether the player already sees that it is being taken up. */
    isShown: (): boolean => false,
    triggerOpenOffNetPanel: (): void => {},
  }

  protected readonly patience = 16_000

  protected override dim(): void {
    if (!this.connection.isShown()) super.dim()
  }

  protected timedOut(): void {
    if (this.connection.isShown()) return
    SceneControl.getInstance().isSpecialCannotRemoveByClickModal = true
    AlertControl.getInstance().hideUI()
    this.connection.triggerOpenOffNetPanel()
  }
}
