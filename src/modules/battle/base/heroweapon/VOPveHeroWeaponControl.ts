import { game } from '@/modules/utils/game'
import { reachedInTurn } from '@/modules/utils/shapes'
import { BattleHeroWeaponTableDataUtils } from '@/modules/utils/towers'
import type { StructWeaponSkill } from '@/staticdata/cells'
import { CSVSkillEffectTableData, CSVSkillTableData } from '@/staticdata/skills'
import type { BattleHeroWeaponTableData } from '@/staticdata/towers'
import { single } from '@/utils/single'
import { Camp, RoleType } from '../kinds'
import { PveSkillEffectControl } from '../skilleffect/PveSkillEffectControl'
import type { VOBattleHero } from '../vos/VOBattleHero'
import { VOPveControl } from '../vos/VOPveControl'

/** A hero's weapon sets its highest level in battle, and has skills that switch on at certain ones. */
export class VOPveHeroWeaponControl {
  static readonly getInstance = single(() => new VOPveHeroWeaponControl())

  /** -1 for a hero without a weapon. */
  setHeroWeaponMapByWeaponIDAndLevel(weaponId: number, weaponLevel: number, hero: VOBattleHero): void {
    if (weaponId === -1 || weaponLevel === -1) return
    const weapon = hero.voHeroWeapon
    weapon.heroID = hero.heroID
    weapon.campId = hero.camp
    weapon.homeaway = hero.homeaway
    weapon.roleType = RoleType.heroWeapon
    const rows = BattleHeroWeaponTableDataUtils.getTableDataMap()[weaponId] ?? []
    const row = reachedInTurn(rows, 'level', weaponLevel)
    if (!row) return
    weapon.tableData = row
    hero.levelMax = row.upperLimit
    for (const { triggerLevel, skillID } of skillsInThisBattle(row))
      weapon.skillMap.set(triggerLevel, [...(weapon.skillMap.get(triggerLevel) ?? []), skillID])
  }

  /** Whether skills switch on at a level of the hero, usually its present one. */
  boolSkillLevel(hero: VOBattleHero, level = hero.level): boolean {
    return skillsAtLevel(hero, level).length > 0
  }

  /** Whether one of them lets the hero be levelled without a tower. A missing row ends the search. */
  boolSkillTypeSupportLevelUp(hero: VOBattleHero, level = hero.level): boolean {
    for (const skillId of skillsAtLevel(hero, level)) {
      const skill = CSVSkillTableData.getData(skillId)
      if (!skill) return missing(`CSVSkillTableData没找到：ID:${skillId}`)
      for (const effectId of skill.skillEffectVec) {
        const effect = CSVSkillEffectTableData.getData(effectId)
        if (!effect) return missing(`CSVSkillEffectTableData没找到：ID:${effectId}`)
        if (effect.supportLevelUp) return true
      }
    }
    return false
  }

  /** Runs the skills of an own hero's level at once, and for a player who is away theirs. Robots have none. */
  checkSkill(hero: VOBattleHero): void {
    const { isTrusteeship } = VOPveControl.getInstance().getPlayerInfoByCamp(hero.camp)
    if (hero.camp !== Camp.own && !isTrusteeship) return
    const weapon = hero.voHeroWeapon
    for (const skillId of skillsAtLevel(hero)) {
      const skill = CSVSkillTableData.getData(skillId)
      if (skill)
        PveSkillEffectControl.getInstance().checkAllEffectBySkill(weapon, weapon, skill, undefined, hero)
    }
  }
}

const skillsAtLevel = (hero: VOBattleHero, level = hero.level): readonly number[] =>
  hero.voHeroWeapon.skillMap.get(level) ?? []

function missing(text: string): false {
  game.hintError(text)
  return false
}

function skillsInThisBattle(row: BattleHeroWeaponTableData): readonly Readonly<StructWeaponSkill>[] {
  const battle = VOPveControl.getInstance()
  if (battle.isBattleMod() || battle.isGuideMod()) return row.battleSkillVec
  if (battle.isUnionBoss() && row.unionSkillVec.length) return row.unionSkillVec
  if (battle.isCooperationMod()) return row.cooprationSkillVec
  return battle.isRoguelikeMod() ? row.roguelikeSkillVec : []
}
