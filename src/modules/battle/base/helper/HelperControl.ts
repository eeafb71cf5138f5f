import { single } from '@/utils/single'
import type { ITick } from '../ITick'
import { PveStateControl } from '../state/PveStateControl'
import { BOHelper } from './BOHelper'
import { HelperState } from './VOHelper'

/** Owns the one helper of a battle, which coaches the player. It changes nothing of the battle. */
export class HelperControl implements ITick {
  static readonly getInstance = single(() => new HelperControl())

  private helper: BOHelper | undefined

  addHelper(active: boolean): void {
    this.helper = new BOHelper(active)
    this.resetHelper()
  }

  refresh(elapsedMs: number): void {
    if (PveStateControl.getInstance().isPlay()) this.helper?.refresh(elapsedMs)
  }

  /** One that is switched off takes its hint away. */
  setHelperActive(active: boolean): void {
    if (!this.helper || this.helper.active === active) return
    this.helper.active = active
    this.resetHelper()
  }

  /** The player has acted: the hint goes, and the wait begins anew. */
  resetHelper(): void {
    this.helper?.switchState(HelperState.idle)
  }

  resetMixHelper(): void {
    if (this.helper?.stateType === HelperState.mix) this.resetHelper()
  }

  destroy(): void {
    this.resetHelper()
    this.helper = undefined
  }
}
