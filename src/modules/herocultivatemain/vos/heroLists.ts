import { TEAM_SIZE } from '@/modules/battle/base/rules'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { VOItemFactory } from '@/modules/item_datas/VOItemFactory'
import { VOItemHero } from '@/modules/item_datas/VOItemHero'
import { all } from '@/modules/utils/shapes'
import { ItemHeroTableData } from '@/staticdata/heroes'
import { ItemTableData } from '@/staticdata/items'

export function heldHero(id: number): VOItemHero | undefined {
  const item = VOItemControl.getInstance().getItemByStaticId(id)
  return item instanceof VOItemHero ? item : undefined
}

/** Who fights beside a hero in the default array. One that isn't in it would take the last place. */
export const besideInBattle = ({ id }: VOItemHero): VOItemHero[] =>
  VOItemControl.getInstance()
    .getDefaultHeros()
    .filter(one => one.id !== id)
    .slice(0, TEAM_SIZE - 1)

/** One of the player's heroes at the level that a mode gives it. What it wears counts there too. */
export function heroAtLevel(
  own: VOItemHero,
  level: number,
  skinGroup = own.m_heroSkinGroupId,
): VOItemHero | undefined {
  const hero = VOItemFactory.createHero(own.id, level, skinGroup)
  const { itemInfoData, itemHeroInfoData } = own.serverData
  if (hero) Object.assign(hero.serverData, { itemInfoData, itemHeroInfoData })
  return hero && Object.assign(hero, { isMe: true })
}

/** One of a ranking or a battle log. If it is the player's own, its page also shows gear and collections, as usual. */
export function toldHero(isOwn: boolean, id: number, level: number, skinGroup: number) {
  const own = isOwn && heldHero(id)
  return own ? heroAtLevel(own, level, skinGroup) : VOItemFactory.createHero(id, level, skinGroup)
}

/** The player's own, or else one to look at. */
export const heroOf = (id: number): VOItemHero | undefined => heldHero(id) ?? VOItemFactory.createHero(id)

/** Every hero that a player can own. */
export const getAllHeroVec = (): VOItemHero[] =>
  all(ItemHeroTableData).flatMap(({ id, startUsing }) =>
    startUsing && ItemTableData.getData(id) ? (heroOf(id) ?? []) : [],
  )
