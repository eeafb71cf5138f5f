import { PveTowerControl } from '../PveTowerControl'
import { AbsStateTower } from './AbsStateTower'

/** The tower leaves at once: what is built on its square next must not depend on whether a tick came between. */
export class StateTowerRemove extends AbsStateTower {
  override enter(): void {
    PveTowerControl.getInstance().removeTower(this.voRole.gid)
  }
}
