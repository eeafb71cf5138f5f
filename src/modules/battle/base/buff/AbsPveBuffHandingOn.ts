import type { CSVPveBuffData } from '@/staticdata/skills'
import { AbsPveBuff } from './AbsPveBuff'
import type { IPveBuffable } from './IPveBuffable'

/** While it lasts, other units hold the buff `paramInt`. Those that come later get it from its holder's control. */
export abstract class AbsPveBuffHandingOn extends AbsPveBuff {
  protected abstract receivers(): readonly IPveBuffable[]

  override update(target: IPveBuffable, row: CSVPveBuffData): void {
    super.update(target, row)
    for (const unit of this.receivers()) this.store.addBuff(row.paramInt, unit, unit.voRole, unit.voRole)
  }

  protected override undo(): void {
    for (const unit of this.receivers()) this.store.removeBuffByID(unit, this.csvPveBuffData.paramInt)
  }
}
