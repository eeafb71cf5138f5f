import { word } from '@/globals/word'
import type { VOItemHero } from '@/modules/item_datas/VOItemHero'
import { ItemHeroSkillTableDataUtils } from '@/modules/utils/heroes'
import { rowBy } from '@/modules/utils/shapes'
import { ItemHeroSkillGroupTableData, ItemHeroSkillLevelUpTableData } from '@/staticdata/heroes'
import { CSVSkillTableData } from '@/staticdata/skills'

export const SkillState = { closed: 0, free: 2, equipped: 3 } as const

/** A super skill of a hero, as it stands now. */
export interface VOSuperSkillData {
  readonly m_heroData: VOItemHero
  readonly m_openLevel: number
  readonly m_curSkillType: (typeof SkillState)[keyof typeof SkillState]
  readonly m_groupNum: number
  readonly m_skillLevTab: ItemHeroSkillLevelUpTableData
}

const groupOf = rowBy(ItemHeroSkillGroupTableData, 'heroskillID')
const levelOf = rowBy(ItemHeroSkillLevelUpTableData, 'heroskillID', 'skillLevel')

/** All that a hero has or will have. */
export function superSkillsOf(hero: VOItemHero): VOSuperSkillData[] {
  const { level, itemInfoData } = hero.serverData
  const records = itemInfoData.itemHeroInfoData.getObj(hero.id)?.itemHeroSkillInfo
  return ItemHeroSkillTableDataUtils.getHeroSkillUnlockDataByHeroID(hero.id).flatMap(({ heroLevel, skill }) =>
    skill.flatMap(({ skillID, skillLevel }) => {
      const record = records?.getObj(skillID)
      const row = levelOf(skillID, record?.level ?? skillLevel)
      if (!row) return []
      const open = record?.isEquip ? SkillState.equipped : SkillState.free
      return {
        m_heroData: hero,
        m_openLevel: heroLevel,
        m_curSkillType: level < heroLevel ? SkillState.closed : open,
        m_groupNum: groupOf(skillID)?.skillGroupID ?? 0,
        m_skillLevTab: row,
      }
    }),
  )
}

export const equippedSkills = (hero: VOItemHero): VOSuperSkillData[] =>
  superSkillsOf(hero).filter(({ m_curSkillType }) => m_curSkillType === SkillState.equipped)

/** With the numbers of the skill that the battle plays. */
export function skillText({ skillInfo, battleSkill }: ItemHeroSkillLevelUpTableData): string {
  const skill = CSVSkillTableData.getData(battleSkill)
  return skill
    ? word(skillInfo, skill.cdTime.paramAbs / 1000, Math.round(100 * skill.skillDamage.paramMult))
    : ''
}
