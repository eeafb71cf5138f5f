import { RoleType } from '../kinds'
import { PveTowerControl } from '../tower/PveTowerControl'
import { AbsPveBuffHandingOn } from './AbsPveBuffHandingOn'
import { BuffType } from './buffTypes'
import type { IPveBuffable } from './IPveBuffable'

/** On a player's skill it buffs the towers of that camp; on a trainer, those and the trainer; on a duel's skill, all. */
export class PveBuffTowerAddBuff extends AbsPveBuffHandingOn {
  static readonly types = [BuffType.buffsTowers]

  protected receivers(): readonly IPveBuffable[] {
    const { roleType, campId } = this.target.voRole
    const towers = PveTowerControl.getInstance()
    if (roleType === RoleType.duelSkill) return towers.getTowerDic().list
    if (roleType === RoleType.trainer) return [...towers.getTowerArrayByCamp(campId), this.target]
    return roleType === RoleType.playerSkill ? [...towers.getTowerArrayByCamp(campId)] : []
  }
}
