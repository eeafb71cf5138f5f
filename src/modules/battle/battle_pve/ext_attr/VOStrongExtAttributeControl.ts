/*
 * Collects the attributes granted by strength limits and hands them to the towers and trainers
 * they reach. Each grant is stored with its attribute already worked out. After an addition or
 * removal, applyAll rebuilds the lists of all towers and trainers on the field, and then their
 * cooldowns or skill times. setExtAttribute and setExtAttributeByTrainer do the same for a single
 * one, without that last step.
 */
import type { StructSkillParam } from '@/staticdata/cells'
import { single } from '@/utils/single'
import { PveTowerControl } from '../../base/tower/PveTowerControl'
import { PveTrainerControl } from '../../base/trainer/PveTrainerControl'
import { SkillParamStructUtils } from '../../base/utils/SkillParamStructUtils'
import { VOPveControl } from '../../base/vos/VOPveControl'
import type { VOTower } from '../../base/vos/VOTower'
import type { VOTrainer } from '../../base/vos/VOTrainer'
import { type Grant, grantOf, reaches } from '../strength_limit/grants'

export interface VOStrongExtAttributeItem extends Grant {
  readonly arrtibuteStruct: Readonly<StructSkillParam>
}

/** The attributes that strength limits give to towers and trainers. */
export class VOStrongExtAttributeControl {
  static readonly getInstance = single(() => new VOStrongExtAttributeControl())

  readonly m_extAttributeVec: VOStrongExtAttributeItem[] = []

  /** One that grows with a hero's level-ups keeps what they come to now. */
  addExtAttribute(source: number, id: number, side: number): VOStrongExtAttributeItem | undefined {
    const grant = grantOf(source, id, side)
    if (!grant) return undefined
    const battle = VOPveControl.getInstance()
    const { attr, paramAddHeroId } = grant.tableData
    const hero = battle.getVOBattleHero(battle.getCampByHomeAway(side), paramAddHeroId)
    // The table's own attribute is used when the side has no such hero or multiply gives nothing.
    // Later level-ups do not change the stored value.
    const item = {
      ...grant,
      arrtibuteStruct: (hero && SkillParamStructUtils.multiply(attr, 1, hero.getHeroUpLvNum())) ?? attr,
    }
    this.m_extAttributeVec.push(item)
    this.applyAll()
    return item
  }

  removeExtAttribute(attributes: readonly Readonly<StructSkillParam>[], job: number, heroId: number): void {
    for (const attribute of attributes) {
      // The comparison is with the stored attribute, so one that grew with a hero must be passed
      // with its grown values. Each attribute passed removes at most one grant; of two equal ones,
      // the other stays.
      const at = this.m_extAttributeVec.findIndex(
        ({ arrtibuteStruct, tableData: row }) =>
          row.jobLimit === job &&
          row.heroLimit === heroId &&
          SkillParamStructUtils.equal(arrtibuteStruct, attribute),
      )
      if (at >= 0) this.m_extAttributeVec.splice(at, 1)
    }
    this.applyAll()
  }

  setExtAttribute(tower: VOTower): void {
    // The tower's array is emptied and refilled, while a trainer gets a new one.
    tower.extStorngData.length = 0
    for (const item of this.m_extAttributeVec) if (reaches(item, tower)) tower.extStorngData.push(item)
  }

  setExtAttributeByTrainer(trainer: VOTrainer): void {
    trainer.extStorngData = this.m_extAttributeVec.filter(item => reaches(item, trainer))
  }

  destroy(): void {
    this.m_extAttributeVec.length = 0
  }

  private applyAll(): void {
    for (const tower of PveTowerControl.getInstance().getTowerDic().list) {
      // The list is set before the cooldown is reset, so that nothing is worked out from the old
      // grants.
      this.setExtAttribute(tower.voRole)
      tower.resetSkillCD()
    }
    for (const trainer of PveTrainerControl.getInstance().getTrainerDic()) {
      this.setExtAttributeByTrainer(trainer.voRole)
      trainer.updateSkillTimesData()
    }
  }
}
