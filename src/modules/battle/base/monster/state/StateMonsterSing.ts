import { AbsStateMonster } from './AbsStateMonster'

/** It stands and gathers itself, until the skill's clock releases the skill. */
export class StateMonsterSing extends AbsStateMonster {
  override enter(): void {
    this.play(this.voRole.csvMonsterAvataTableData.animationIdSing)
  }
}
