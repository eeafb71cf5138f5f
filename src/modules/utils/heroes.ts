import type { StructAttribute, StructClientBasisData } from '@/staticdata/cells'
import {
  ItemHeroLevelTableData,
  ItemHeroSkillLevelUpTableData,
  ItemHeroSkillUnlockTableData,
  ItemHeroTableData,
  SubloadingHeroTableData,
} from '@/staticdata/heroes'
import { RandomUtils } from '@/utils/RandomUtils'
import { firstWith, greatest, listBy, rowBy, rowsOf } from './shapes'

interface HeroLevel {
  readonly m_heroID: number
  readonly m_heroLv: number
  readonly m_vecAttr: readonly Readonly<StructAttribute>[]
}

/** Damage by fire, ice, earth, light and dark, then what adds to each. */
const ELEMENT_ATTRIBUTES = [31, 32, 33, 34, 35, 37, 38, 39, 40, 41]
const heroLevels = listBy(ItemHeroLevelTableData, 'heroID')

export class ItemHeroLevelTableDataUtils {
  static readonly getHeroLevelDataByIDAndLevel = rowBy(ItemHeroLevelTableData, 'heroID', 'heroLevel')

  static getMaxLevelByID(heroId: number): number {
    return greatest(heroLevels(heroId), 'heroLevel')
  }

  /** The hero's attributes at each level, by rising level. */
  static getVecHeroInfoAttr(heroId: number): HeroLevel[] {
    return heroLevels(heroId)
      .toSorted((a, b) => a.heroLevel - b.heroLevel)
      .map(row => ({ m_heroID: heroId, m_heroLv: row.heroLevel, m_vecAttr: row.attr }))
  }

  /** What an attribute is before any level, and the row that shows it. */
  static getHeroclientBasisData(heroId: number, type: number): Readonly<StructClientBasisData> | undefined {
    return firstWith(ItemHeroTableData.getData(heroId)?.clientBasisData, 'type', type)
  }

  static checkIsElementType(type: number): boolean {
    return ELEMENT_ATTRIBUTES.includes(type)
  }
}

const skillLevels = listBy(ItemHeroSkillLevelUpTableData, 'heroskillID')

export class ItemHeroSkillTableDataUtils {
  static readonly getHeroSkillUnlockDataByHeroID = listBy(ItemHeroSkillUnlockTableData, 'heroID')

  /** A new list of the skill's rows by rising level. */
  static getSkillItemUpLevelBySkillID(skillId: number): ItemHeroSkillLevelUpTableData[] {
    return skillLevels(skillId).toSorted((a, b) => a.skillLevel - b.skillLevel)
  }

  static getMaxUpLevelBySkillID(skillId: number): number {
    return greatest(skillLevels(skillId), 'skillLevel')
  }
}

const loadingHeroes = rowsOf(SubloadingHeroTableData)

export class SubloadingHeroTableDataUtils {
  /** A hero to explain while something loads: one whom the player has, once they have any. */
  static getRandomHeroTableData(isOwned: (heroId: number) => boolean): SubloadingHeroTableData | undefined {
    const owned = loadingHeroes().filter(({ heroId }) => isOwned(heroId))
    const heroes = owned.length ? owned : loadingHeroes()
    return heroes.length ? heroes[RandomUtils.randomMinMaxInt(0, heroes.length - 1)] : undefined
  }
}
