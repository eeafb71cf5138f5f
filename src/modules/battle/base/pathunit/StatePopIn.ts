import { AbsState } from '../AbsState'
import type { IBOPveRole } from '../IBOPveRole'

/** It grows to its size, and then goes on to another state. */
export class StatePopIn extends AbsState<IBOPveRole> {
  private left = 0

  constructor(
    bo: IBOPveRole,
    private readonly lengthMs: number,
    private readonly next: number,
  ) {
    super(bo)
  }

  override enter(): void {
    this.left = this.lengthMs
  }

  override refresh(elapsedMs: number): void {
    this.left -= elapsedMs
    if (this.left <= 0) this._bo.switchState(this.next)
  }
}
