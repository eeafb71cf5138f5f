/*
 * Keeps two lists of extra skills, one for towers and one for monsters, and pushes the fitting
 * ones onto a unit's active skills. Adding an entry changes no unit that exists, so it must be
 * there before the unit passes through its set method. Skills for deck heroes go to the heroes at
 * once and are not recorded here.
 */
import { single } from '@/utils/single'
import { CAMPS } from '../kinds'
import { ANY, fits } from '../utils/fits'
import { BattleHeroSkillControl } from '../vos/BattleHeroSkillControl'
import type { VOMonster } from '../vos/VOMonster'
import { VOPveControl } from '../vos/VOPveControl'
import { VOSkill } from '../vos/VOSkill'
import type { VOTower } from '../vos/VOTower'
import type { VOExtSkillItem } from './VOExtSkillItem'

/** The extra skills of a battle. A unit gets those that exist when its record is made. */
export class VOPveExtSkillControl {
  static readonly getInstance = single(() => new VOPveExtSkillControl())

  private readonly m_extSkillTowerVector: VOExtSkillItem[] = []
  private readonly m_extSkillMonsterVector: VOExtSkillItem[] = []

  addTowerExtSkill(
    skillId: number,
    targetID: number,
    homeaway = ANY,
    mixLevel = ANY,
    levelUpLevel = ANY,
    trainLevel = ANY,
    sourceSceneBuffId = ANY,
  ): void {
    this.m_extSkillTowerVector.push({
      skillId,
      targetID,
      homeaway,
      mixLevel,
      levelUpLevel,
      trainLevel,
      sourceSceneBuffId,
    })
  }

  addMonsterExtSkill(skillId: number, targetID: number, homeaway = ANY, sourceSceneBuffId = ANY): void {
    // Filled in only to complete the entry: `setMonsterExtSkill` compares no levels.
    const levels = { mixLevel: ANY, levelUpLevel: ANY, trainLevel: ANY }
    this.m_extSkillMonsterVector.push({ skillId, targetID, homeaway, ...levels, sourceSceneBuffId })
  }

  /** Gives a skill to this hero of both players' decks. */
  addBattleHeroSkill(skillId: number, heroId: number): void {
    for (const camp of CAMPS) {
      const hero = VOPveControl.getInstance().getVOBattleHero(camp, heroId)
      // A camp whose deck lacks this hero is passed over.
      if (hero) BattleHeroSkillControl.getInstance().addSkillByID(skillId, hero)
    }
  }

  seTowertExtSkill(tower: VOTower): VOTower {
    const heroId = tower.heroID
    for (const item of this.m_extSkillTowerVector) {
      // The training level is read from the deck's hero, not from the tower. Without such a hero
      // there is no level to compare.
      const hero = VOPveControl.getInstance().getVOBattleHero(tower.campId, heroId)
      const levelsFit =
        fits(item.mixLevel, tower.mixData.level) &&
        fits(item.levelUpLevel, tower.levelUpData.level) &&
        fits(item.trainLevel, hero?.heroTrainLevel)
      // All three levels must fit: an entry with merge level 3 and -1 for the others reaches
      // towers at level 3 but not at level 2.
      if (levelsFit) give(item, tower, heroId)
    }
    return tower
  }

  setMonsterExtSkill(monster: VOMonster): VOMonster {
    for (const item of this.m_extSkillMonsterVector) give(item, monster, monster.csvMonsterData.type)
    return monster
  }

  destroy(): void {
    // The arrays are emptied in place. Skills already given stay with their units.
    this.m_extSkillTowerVector.length = this.m_extSkillMonsterVector.length = 0
  }
}

function give(item: VOExtSkillItem, unit: VOTower | VOMonster, targetId: number): void {
  const skill =
    fits(item.homeaway, unit.homeaway) && fits(item.targetID, targetId) && VOSkill.of(item.skillId)
  // Nothing looks for duplicates, so two equal entries give the unit the skill twice.
  if (skill) unit.m_voSkillActive.push(skill)
}
