import type { CSVPveBuffData } from '@/staticdata/skills'
import { AbsPveBuff } from './AbsPveBuff'
import type { IPveBuffable } from './IPveBuffable'

/** While it lasts, other units hold the buff `paramInt`. Those that come later get it from its holder's control. */
export abstract class AbsPveBuffHandingOn extends AbsPveBuff {
  protected abstract receivers(): readonly IPveBuffable[]

  override update(target: IPveBuffable, row: CSVPveBuffData): void {
    super.update(target, row)
    this.handOn()
  }

  /** Every copy goes, whoever gave it; so those of its holder that still last, as after a renewal, give theirs again. */
  protected override undo(): void {
    const { paramInt: buffId } = this.csvPveBuffData
    for (const unit of this.receivers()) this.store.removeBuffByID(unit, buffId)
    for (const other of this.store.getTypeBuffArray(this.target, this.type))
      if (other.csvPveBuffData.paramInt === buffId) this.handOn()
  }

  private handOn(): void {
    const { paramInt: buffId } = this.csvPveBuffData
    for (const unit of this.receivers()) this.store.addBuff(buffId, unit, unit.voRole, unit.voRole)
  }
}
