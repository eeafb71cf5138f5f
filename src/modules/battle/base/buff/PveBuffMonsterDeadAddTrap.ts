import { RoleType } from '../kinds'
import type { BOMonster } from '../monster/BOMonster'
import { extras } from '../seams/extras'
import { isTower } from '../vos/roleKinds'
import { AbsPveBuff } from './AbsPveBuff'
import { BuffType } from './buffTypes'

/** Where the monster dies, the tower that gave the buff lays the trap `paramInt`, even if it has left the board. */
export class PveBuffMonsterDeadAddTrap extends AbsPveBuff<BOMonster> {
  static readonly types = [BuffType.trapOnDeath]
  static override readonly holder = RoleType.monster

  override executeWorkCondition(): void {
    const { source } = this
    const monster = this.target.voRole
    if (isTower(source))
      extras.layTrap(source, this.csvPveBuffData.paramInt, monster.homeaway, monster.curMoveDistance)
  }
}
