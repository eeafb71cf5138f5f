import { AbsState } from '../AbsState'
import type { IBOPveRole } from '../IBOPveRole'

/** Its control takes it away in the next tick. */
export class StateGone extends AbsState<IBOPveRole> {
  override enter(): void {
    this._bo.isRemove = true
  }
}
