import { DURATION } from '../../rules'
import { AbsStateMonster } from './AbsStateMonster'

/** It has released a skill, and stands a moment longer. */
export class StateMonsterSkill extends AbsStateMonster {
  private left = 0

  override enter(): void {
    this.left = DURATION.monsterSkill
    this.play(this.voRole.csvMonsterAvataTableData.animationIdSkill)
  }

  override refresh(elapsedMs: number): void {
    this.left -= elapsedMs
    if (this.left <= 0) this._bo.goOn()
  }
}
