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

  /** Every copy goes, whoever gave it; so those that still last, renewed or of the other camp, give theirs again. */
  protected override undo(): void {
    const { paramInt: buffId } = this.csvPveBuffData
    const freed = [...this.receivers()]
    for (const unit of freed) this.store.removeBuffByID(unit, buffId)
    for (const other of this.store.all)
      if (other instanceof AbsPveBuffHandingOn && other.csvPveBuffData.paramInt === buffId)
        other.handOn(freed)
  }

  private handOn(among?: readonly IPveBuffable[]): void {
    const { paramInt: buffId } = this.csvPveBuffData
    for (const unit of this.receivers())
      if (!among || among.includes(unit)) this.store.addBuff(buffId, unit, unit.voRole, unit.voRole)
  }
}
