import type { CSVSkillEffectTableData } from '@/staticdata/skills'
import { effects } from '../../tower/asking'
import { AbsRowEffect } from '../AbsRowEffect'

const DELAY_MS = 50

/** Acts once, a moment after the merge, when its result stands on the board. */
export abstract class AbsAfterMerge extends AbsRowEffect {
  private summonInterval = 0

  protected abstract act(camp: number, row: CSVSkillEffectTableData): void

  check(): void {
    this.summonInterval = DELAY_MS
  }

  override isAutoPool(): boolean {
    return false
  }

  /** Its source is the piece that the merge uses up. */
  override isPoolBySource(): boolean {
    return false
  }

  override refresh(elapsedMs: number): void {
    this.summonInterval -= elapsedMs
    if (this.summonInterval > 0) return
    this.act(this.camp, this.row)
    effects().poolSkillEffectByType(this.type, this)
  }
}
