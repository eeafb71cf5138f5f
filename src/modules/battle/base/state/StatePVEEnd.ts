import { PveControl } from '../PveControl'
import { outside } from '../seams/outside'
import { AbsStatePVE } from './AbsStatePVE'

/** The player leaves: the field stands still until the next screen takes over and the battle is torn down. */
export class StatePVEEnd extends AbsStatePVE {
  override enter(): void {
    // A result may come when no battle is shown. No tear-down follows then, which would lift the pause.
    if (outside.isInBattle()) PveControl.getInstance().pauseGame()
  }
}
