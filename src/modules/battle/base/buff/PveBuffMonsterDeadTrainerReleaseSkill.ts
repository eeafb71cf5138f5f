/*
 * Turns a monster's death into a skill shot, set off by the store's `onMonsterDead` through
 * `executeWorkCondition`.
 */
import { PveBulletControl } from '../bullet/PveBulletControl'
import { RoleType } from '../kinds'
import type { BOMonster } from '../monster/BOMonster'
import { AbsPveBuff } from './AbsPveBuff'
import { BuffType } from './buffTypes'

/** The giver fires the skill `param1Int` at the place where the monster dies. */
export class PveBuffMonsterDeadTrainerReleaseSkill extends AbsPveBuff<BOMonster> {
  static readonly types = [BuffType.skillOnDeath]
  static override readonly holder = RoleType.monster

  override executeWorkCondition(): void {
    const skillId = this.csvPveBuffData.param1Int
    const { x, y } = this.target.voRole
    // Without a giver or a positive skill id nothing is fired. The shot gets the coordinates, not
    // the monster.
    if (skillId > 0 && this.source)
      PveBulletControl.getInstance().addBulletByAssginPoint(skillId, this.source, x, y)
  }
}
