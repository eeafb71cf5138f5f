import { PveBulletControl } from '../bullet/PveBulletControl'
import { RoleType } from '../kinds'
import type { BOMonster } from '../monster/BOMonster'
import { AbsPveBuff } from './AbsPveBuff'
import { BuffType } from './buffTypes'

/** When it leaves, the giver fires the skill `param1Int` at the monster. */
export class PveBuffMonsterResetAddBullet extends AbsPveBuff<BOMonster> {
  static readonly types = [BuffType.skillOnLeaving]
  static override readonly holder = RoleType.monster

  protected override undo(): void {
    if (this.source)
      PveBulletControl.getInstance().addBullet(this.csvPveBuffData.param1Int, this.source, this.target.voRole)
  }
}
