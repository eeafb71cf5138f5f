import { PveMonsterControl } from '../monster/PveMonsterControl'
import { AbsTowerEffect } from './AbsTowerEffect'
import { EffectType } from './effectTypes'
import { buffs } from './families'
import { PveSkillEffectControl } from './PveSkillEffectControl'

/** p2 more critical chance against a monster that bears a buff of type p1. */
export class PveSkillEffectCheckBuffTypeAddCirtrate extends AbsTowerEffect<number> {
  check(): number {
    const { p1, p2 } = this.row
    const monster = PveMonsterControl.getInstance().getMonsterByGid(this.monster.gid)
    return buffs().checkRoleBuff(p1, monster) ? this.data + p2 : this.data
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectCheckBuffTypeAddCirtrate, [EffectType.critAgainstBuff])
