import { RoleType } from '../kinds'
import type { BOMonster } from '../monster/BOMonster'
import { isTower } from '../vos/roleKinds'
import { AbsPveBuff } from './AbsPveBuff'
import { BuffType } from './buffTypes'
import { hurtOverTime } from './hurtOverTime'

/** Burn and poison: at the end of each period the monster loses the buff's value, and more if it takes more. */
export class PveBuffMonsterHurt extends AbsPveBuff<BOMonster> {
  static readonly types = [BuffType.damageOverTime]
  static override readonly holder = RoleType.monster

  protected override executeWork(): void {
    const { target: monster, source } = this
    let damage = this.getSourceAttribute()
    for (const more of this.store.getTypeBuffArray(monster, BuffType.damageTaken))
      damage *= 1 + more.getSourceAttribute() / 100
    hurtOverTime(monster, damage, (source ?? monster.voRole).campId, isTower(source) ? source : undefined)
  }
}
