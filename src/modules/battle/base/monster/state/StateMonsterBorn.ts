import { DURATION } from '../../rules'
import { AbsStateMonster } from './AbsStateMonster'

/** It appears; nobody aims at it yet. */
export class StateMonsterBorn extends AbsStateMonster {
  private left = 0

  override enter(): void {
    this.left = DURATION.monsterBorn
    this.play(this.voRole.csvMonsterAvataTableData.animationIdIBorn)
  }

  override refresh(elapsedMs: number): void {
    this.left -= elapsedMs
    if (this.left <= 0) this._bo.goOn()
  }
}
