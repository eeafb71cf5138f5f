import {
  ItemHeroSkinDecomposeTableData,
  ItemHeroSkinGroupTableData,
  ItemHeroSkinTableData,
} from '@/staticdata/looks'
import { firstWith, groupsOf, rowBy, rowsBy, rowsOf } from './shapes'

/** A hero's own look. */
const OWN_GROUP = 1
/** The group of the permanent skin. */
const PERMANENT = 101

const skin = rowBy(ItemHeroSkinTableData, 'heroSkinID')
const skinsOfHero = rowsBy(ItemHeroSkinTableData, 'heroID')
const group = rowBy(ItemHeroSkinGroupTableData, 'heroID', 'heroSkinGroupID')
const groupsOfHero = rowsBy(ItemHeroSkinGroupTableData, 'heroID')
const groups = groupsOf(ItemHeroSkinGroupTableData, 'heroID')
const decompositions = rowsOf(ItemHeroSkinDecomposeTableData)

/** Skins of heroes, and the groups that they form. */
export class HeroSkinGroupTableDataUtils {
  static readonly getItemHeroSkinTabBySkinID = skin
  static readonly getItemHeroSkinTableDataBySkinID = skin

  /** Whether a hero has more than its own look. */
  static hasItemHeroSkinTableData(heroId: number): boolean {
    return (skinsOfHero(heroId)?.length ?? 0) > 1
  }

  static getItemHeroSkinGroupByHeroID(heroId: number): readonly ItemHeroSkinGroupTableData[] | undefined {
    return heroId ? groupsOfHero(heroId) : undefined
  }

  /** The group, or the hero's own look for 0 and for a group that it lacks. */
  static getHeroSkinGroupTableData(heroId: number, groupId: number): ItemHeroSkinGroupTableData | undefined {
    return (groupId ? group(heroId, groupId) : undefined) ?? group(heroId, OWN_GROUP)
  }

  /** The group that a skin belongs to. */
  static getHeroSkinGroupDataIncludeSkinID(
    heroId: number,
    skinId: number,
  ): ItemHeroSkinGroupTableData | undefined {
    return groupsOfHero(heroId)?.find(row => row.heroSkinID.includes(skinId)) ?? group(heroId, OWN_GROUP)
  }

  /** The permanent skin that a hero starts with; 0 without one. */
  static getInitalHeroSkin(heroId: number): number {
    return firstWith(groupsOfHero(heroId), 'isLimitSkin', PERMANENT)?.heroPermanentSkinID ?? 0
  }

  static getHeroSkinResolveDataByGroupID(skinGroup: number): ItemHeroSkinDecomposeTableData | undefined {
    return firstWith(decompositions(), 'heroSkinGroup', skinGroup)
  }

  /** From hero id to all its groups but that of the permanent skin. */
  static getAllHeroGroupData(): Record<string, ItemHeroSkinGroupTableData[]> {
    const lists = Object.entries(groups()).map(
      ([heroId, rows]) => [heroId, rows.filter(row => row.isLimitSkin !== PERMANENT)] as const,
    )
    return Object.fromEntries(lists.filter(([, rows]) => rows.length))
  }
}
