import { outside } from '../seams/outside'
import { AbsStatePVE } from './AbsStatePVE'

/** Won. The field stays as it is behind the end screen. */
export class StatePVEWin extends AbsStatePVE {
  override enter(): void {
    outside.startGuide()
  }
}
