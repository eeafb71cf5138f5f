import { AbsStateMonster } from './AbsStateMonster'

/** It has no speed of its own, as a guild's boss, and stands. */
export class StateMonsterIdle extends AbsStateMonster {
  override enter(): void {
    this.voRole.angle = 0
    this.play(this.voRole.csvMonsterAvataTableData.animationIdIdle)
  }
}
