/*
 * Holds path units by gid and refreshes them each tick. A unit that marks itself isRemove during
 * its refresh is taken away in a later call, since the mark is looked at first.
 */
import { PveBuffControl } from '../buff/PveBuffControl'
import type { IBOPveRole } from '../IBOPveRole'
import type { ITick } from '../ITick'
import { Units } from '../Units'

/** Keeps the traps, or the rollers, of a battle. */
export abstract class AbsPathUnitControl<BO extends IBOPveRole & { resetToPool(): void }> implements ITick {
  protected readonly units = new Units<BO>()

  get list(): readonly BO[] {
    return this.units.list
  }

  refresh(elapsedMs: number): void {
    const { list } = this
    for (let i = 0; i < list.length; i++) {
      if (list[i].isRemove) this.remove(list[i])
      else list[i].refresh(elapsedMs)
    }
  }

  destroy(): void {
    for (const unit of this.list) this.remove(unit)
  }

  /**
   * The gid is read before resetToPool gives the unit back.
   */
  private remove(unit: BO): void {
    PveBuffControl.getInstance().removeAllBuff(unit)
    this.units.remove(unit.voRole.gid)
    unit.resetToPool()
    unit.isRemove = true
  }
}
