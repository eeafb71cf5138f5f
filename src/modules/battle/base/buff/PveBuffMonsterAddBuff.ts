import { RoleType } from '../kinds'
import { PveMonsterControl } from '../monster/PveMonsterControl'
import { VOPveControl } from '../vos/VOPveControl'
import { AbsPveBuffHandingOn } from './AbsPveBuffHandingOn'
import { BuffType } from './buffTypes'
import type { IPveBuffable } from './IPveBuffable'

/** On a player's skill it buffs the monsters of that camp; in a race, and on a duel's skill, all. */
export class PveBuffMonsterAddBuff extends AbsPveBuffHandingOn {
  static readonly types = [BuffType.buffsMonsters]

  protected receivers(): readonly IPveBuffable[] {
    const { roleType, campId } = this.target.voRole
    const monsters = PveMonsterControl.getInstance()
    if (roleType === RoleType.duelSkill || VOPveControl.getInstance().isRace())
      return monsters.getBOMonstersDic().list
    return roleType === RoleType.playerSkill ? [...monsters.getMonsterNumVector(campId)] : []
  }
}
