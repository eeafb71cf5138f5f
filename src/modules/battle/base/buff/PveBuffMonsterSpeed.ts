import { RoleType } from '../kinds'
import type { BOMonster } from '../monster/BOMonster'
import { AbsPveBuff } from './AbsPveBuff'
import { BuffType } from './buffTypes'

/** Its row gives percent of a monster's speed, below 0 to slow it. The monster's resistance weakens only that. */
export class PveBuffMonsterSpeed extends AbsPveBuff<BOMonster> {
  static readonly types = [BuffType.monsterSpeed]
  static override readonly holder = RoleType.monster

  protected override readValue(): number {
    const { speed, resistSpeed } = this.target.voRole
    const percent = super.readValue()
    return (speed * (percent < 0 ? percent * Math.max(1 - resistSpeed / 100, 0) : percent)) / 100
  }
}
