/*
 * Hands the buffs held by a duel's spirit on to monsters and towers as they arrive. One spirit
 * exists at a time, and both check methods end in handOn, which looks up the spirit's buff of the
 * given type and adds the buff named by its paramInt to the newcomer. Without a spirit, nothing is
 * handed on.
 */
import { CSVHeroAvataTableData } from '@/staticdata/looks'
import { single } from '@/utils/single'
import type { IPveBuffable } from '../buff/IPveBuffable'
import { PveBuffControl } from '../buff/PveBuffControl'
import type { BOMonster } from '../monster/BOMonster'
import { PveTowerControl } from '../tower/PveTowerControl'
import { VOPlayerSkillDuel } from '../vos/VOPlayerSkillDuel'
import type { VOTower } from '../vos/VOTower'
import { BOPlayerSkillDuel } from './BOPlayerSkillDuel'

/** Keeps the spirit of a duel match, and hands its lasting buffs to the newcomers of both camps. */
export class PvePlayerSkillDuelControl {
  static readonly getInstance = single(() => new PvePlayerSkillDuelControl())

  boPlayerSkillDuel: BOPlayerSkillDuel | undefined

  addPlayerSkillDuel(evilId: number): void {
    // The former spirit must shed its buffs before the field is overwritten, since they are looked
    // up through that object.
    this.destroy()
    this.boPlayerSkillDuel = new BOPlayerSkillDuel(
      new VOPlayerSkillDuel(CSVHeroAvataTableData.getData(evilId)),
    )
  }

  checkDuelPlayerBuffMonsterAddBuff(monster: BOMonster, buffType: number): void {
    this.handOn(buffType, monster)
  }

  checkDuelPlayerBuffTowerAddBuff(tower: VOTower, buffType: number): void {
    this.handOn(buffType, PveTowerControl.getInstance().getTowerByGid(tower.gid))
  }

  destroy(): void {
    if (this.boPlayerSkillDuel) PveBuffControl.getInstance().removeAllBuff(this.boPlayerSkillDuel)
    this.boPlayerSkillDuel = undefined
  }

  private handOn(buffType: number, unit: IPveBuffable | undefined): void {
    const buffs = PveBuffControl.getInstance()
    const held = this.boPlayerSkillDuel && buffs.checkRoleBuff(buffType, this.boPlayerSkillDuel)?.[0]
    // Only the first buff of the type counts. A tower that was not found by its gid is passed
    // over.
    if (held && unit) buffs.addBuff(held.csvPveBuffData.paramInt, unit, unit.voRole, unit.voRole)
  }
}
