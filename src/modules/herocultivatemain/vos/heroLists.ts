import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { VOItemFactory } from '@/modules/item_datas/VOItemFactory'
import { VOItemHero } from '@/modules/item_datas/VOItemHero'
import { ItemHeroTableData } from '@/staticdata/heroes'
import { ItemTableData } from '@/staticdata/items'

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
