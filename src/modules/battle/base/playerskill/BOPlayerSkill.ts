import { AbsBORole } from '../AbsBORole'
import { PveBuffControl } from '../buff/PveBuffControl'
import { PveTowerControl } from '../tower/PveTowerControl'
import type { VOPlayerSkill } from '../vos/VOPlayerSkill'
import type { VOTower } from '../vos/VOTower'

/** Holds the buffs of a player skill. It has no states. */
export class BOPlayerSkill extends AbsBORole<VOPlayerSkill> {
  protected readonly states = {}

  constructor(record: VOPlayerSkill) {
    super()
    this.voRole = record
  }

  /** The buff that one of this type gives to newcomers on the board; 0 while the skill has none. */
  handedOn(buffType: number): number {
    return PveBuffControl.getInstance().checkRoleBuff(buffType, this)?.[0].csvPveBuffData.paramInt ?? 0
  }

  handToTower(tower: VOTower, buffType: number): void {
    const holder = PveTowerControl.getInstance().getTowerByGid(tower.gid)
    PveBuffControl.getInstance().addBuff(this.handedOn(buffType), holder, tower, tower)
  }

  shedBuffs(): void {
    PveBuffControl.getInstance().removeAllBuff(this)
  }
}
