import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { VOItemFactory } from '@/modules/item_datas/VOItemFactory'
import { VOItemHero } from '@/modules/item_datas/VOItemHero'
import { ItemHeroTableData } from '@/staticdata/heroes'
import { ItemTableData } from '@/staticdata/items'
import { VOHeroCultivateControl } from './VOHeroCultivateControl'
import { slotsOf } from './VOHeroFightValueControl'

export function heldHero(id: number): VOItemHero | undefined {
  const item = VOItemControl.getInstance().getItemByStaticId(id)
  return item instanceof VOItemHero ? item : undefined
}

/** One of the player's heroes at the level that a mode gives it. What it wears counts there too. */
export function heroAtLevel(own: VOItemHero, level: number): VOItemHero | undefined {
  const hero = VOItemFactory.createHero(own.id, level, own.m_heroSkinGroupId)
  const { itemInfoData, itemHeroInfoData } = own.serverData
  if (hero) Object.assign(hero.serverData, { itemInfoData, itemHeroInfoData })
  return hero && Object.assign(hero, { isMe: true })
}

/** The player's own, or else one to look at. */
export const heroOf = (id: number): VOItemHero | undefined => heldHero(id) ?? VOItemFactory.createHero(id)

/** Every hero that a player can own. */
export const getAllHeroVec = (): VOItemHero[] =>
  Object.values(ItemHeroTableData.parseAllData()).flatMap(({ id, startUsing }) =>
    startUsing && ItemTableData.getData(id) ? (heroOf(id) ?? []) : [],
  )

/** 0 lets all through. */
export interface HeroFilter {
  quality: number
  job: number
  byLevel: boolean
}

/** Beside an array: callable myth heroes and the player's other heroes, then those that they lack. */
export function heroAllVec(
  arrayID: number,
  { quality, job, byLevel }: HeroFilter,
): [owned: VOItemHero[], missing: VOItemHero[]] {
  const placed = slotsOf(arrayID)
  const heroes = getAllHeroVec().filter(
    hero =>
      !placed.includes(hero) &&
      (!quality || hero.baseData.quality === quality) &&
      (!job || hero.heroData?.heroJob === job),
  )
  for (const hero of heroes) {
    hero.updateSortWeight()
    hero.updateSortWeightByQualityAndLvHeroPage(Number(byLevel))
  }
  const callable = heroes.filter(hero => VOHeroCultivateControl.getInstance().mythHeroIsSynthesis(hero))
  const owned = heroes.filter(hero => hero.isMe).sort((a, b) => b.m_heroSortWeight - a.m_heroSortWeight)
  const missing = heroes.filter(hero => !hero.isMe && !callable.includes(hero))
  return [[...callable, ...owned], missing.sort((a, b) => a.m_sortWeight - b.m_sortWeight)]
}
