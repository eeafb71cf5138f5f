import { PveControl } from '../PveControl'
import { AbsStatePVE } from './AbsStatePVE'

/** The player leaves: the field stands still until the next screen takes over and the battle is torn down. */
export class StatePVEEnd extends AbsStatePVE {
  override enter(): void {
    PveControl.getInstance().pauseGame()
  }
}
