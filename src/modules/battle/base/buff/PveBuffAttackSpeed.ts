import type { CSVPveBuffData } from '@/staticdata/skills'
import { BOTower } from '../tower/BOTower'
import { AbsPveBuff } from './AbsPveBuff'
import { BuffType } from './buffTypes'
import type { IPveBuffable } from './IPveBuffable'

/** Percent on the time between attacks: below 0 it quickens. It counts at once, also for the cool-down that runs. */
export class PveBuffAttackSpeed extends AbsPveBuff {
  static readonly types = [BuffType.attackSpeed]

  override update(target: IPveBuffable, row: CSVPveBuffData): void {
    super.update(target, row)
    this.resetCoolDowns()
  }

  protected override readValue(): number {
    return super.readValue() / 100
  }

  protected override undo(): void {
    this.resetCoolDowns()
  }

  private resetCoolDowns(): void {
    if (this.target instanceof BOTower) this.target.resetSkillCD()
  }
}
