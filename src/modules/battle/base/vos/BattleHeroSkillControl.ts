import { CSVSkillTableData } from '@/staticdata/skills'
import { single } from '@/utils/single'
import type { ITick } from '../ITick'
import type { EffectType } from '../skilleffect/effectTypes'
import { PveSkillEffectControl } from '../skilleffect/PveSkillEffectControl'
import { BattleHeroSkillRefresher } from './BattleHeroSkillRefresher'
import { effectsOf } from './effectsOf'
import type { VOBattleHero } from './VOBattleHero'
import { VOPveControl } from './VOPveControl'

/** The skills that belong to the heroes of the decks, not to their towers. */
export class BattleHeroSkillControl implements ITick {
  static readonly getInstance = single(() => new BattleHeroSkillControl())

  refresh(elapsedMs: number): void {
    const battle = VOPveControl.getInstance()
    refreshDeck(battle.m_playerInfoMe.m_heroList, elapsedMs)
    refreshDeck(battle.m_playerInfoOther.m_heroList, elapsedMs)
  }

  isExistSkillEffectByVOBattleHero(hero: VOBattleHero, type: number): boolean {
    return !!carrierOf(hero, type)
  }

  /** The first skill with such an effect begins its time anew. */
  restExistSkillEffectByVOBattleHero(hero: VOBattleHero, type: number): void {
    carrierOf(hero, type)?.resetSkillCD()
  }

  /** All the hero's effects of a type act, without a source or a target on the board. */
  check(hero: VOBattleHero, type: EffectType): void {
    for (const effect of hero.m_voSkillActive.flatMap(skill => effectsOf(skill.getSkillData())))
      if (effect.type === type)
        PveSkillEffectControl.getInstance().check(undefined, undefined, effect, type, false)
  }

  /** A skill that the hero has already only takes the passed time, if one is given. */
  addSkillByID(skillId: number, hero: VOBattleHero, passMs = 0): void {
    let skill = hero.m_voSkillActive.find(own => own.getSkillData().id === skillId)
    if (!skill) {
      const row = CSVSkillTableData.getData(skillId)
      if (!row) return
      skill = new BattleHeroSkillRefresher(row, hero)
      hero.m_voSkillActive.push(skill)
      hero.setGroupSkillEffectMap()
    }
    if (passMs > 0) skill.setHeroCDSkillPass(passMs)
  }

  removeSkillByID(skillId: number, hero: VOBattleHero): void {
    const at = hero.m_voSkillActive.findIndex(own => own.getSkillData().id === skillId)
    if (at >= 0) hero.m_voSkillActive.splice(at, 1)
    hero.setGroupSkillEffectMap()
  }

  destroy(): void {
    for (const hero of VOPveControl.getInstance().getBattleAllHeroList())
      for (const skill of hero.m_voSkillActive.splice(0)) skill.resetCDProgress()
  }
}

function refreshDeck(heroes: readonly VOBattleHero[], elapsedMs: number): void {
  for (let i = 0; i < heroes.length; i++) {
    const skills = heroes[i].m_voSkillActive
    for (let k = 0; k < skills.length; k++) skills[k].refresh(elapsedMs)
  }
}

const carrierOf = (hero: VOBattleHero, type: number): BattleHeroSkillRefresher | undefined =>
  hero.m_voSkillActive.find(skill => effectsOf(skill.getSkillData()).some(effect => effect.type === type))
