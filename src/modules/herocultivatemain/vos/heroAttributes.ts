import { withCommas } from '@/engine/text/withCommas'
import { word } from '@/globals/word'
import { raisedAttackSpeed, TowerAttribute } from '@/modules/battle/base/tower/attributes'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import type { VOItemHero } from '@/modules/item_datas/VOItemHero'
import { ConfigIntTableDataUtils } from '@/modules/utils/ConfigIntTableDataUtils'
import { ItemHeroLevelTableDataUtils } from '@/modules/utils/heroes'
import { BattleHeroAwakenTableDataUtils } from '@/modules/utils/towers'
import { ItemClientHeroTableData } from '@/staticdata/heroes'
import { ATTACK, addedBy, amountOf, CRIT_DAMAGE, type HeroAttribute, summed } from '../growth'
import { heroHooks } from '../heroHooks'
import { besideInBattle } from './heroLists'
import { VOHeroSkinControl } from './VOHeroSkinControl'

/** What a hero is born with and what a level adds. */
const attributesAt = ({ id, heroData }: VOItemHero, level: number): HeroAttribute[] =>
  summed(heroData?.baseAttr, ItemHeroLevelTableDataUtils.getHeroLevelDataByIDAndLevel(id, level)?.attr)

const EVERYBODY = -1

function awakeningOf({ id }: VOItemHero, level: number) {
  const reached = BattleHeroAwakenTableDataUtils.getAwakenLevelByHeroIDAndTrainLevel(id, level)
  return BattleHeroAwakenTableDataUtils.getDataByHeroIDAndTrainLevelAndMixLevel(id, reached, 1)
}

/** What its awakening brings it, and those in the default array that strengthen everybody. */
function awakeningBonus(hero: VOItemHero, level: number): HeroAttribute[] {
  const ofOthers = besideInBattle(hero)
    .map(one => awakeningOf(one, one.serverData.level))
    .filter(row => row?.attributeTarget === EVERYBODY)
  return addedBy([awakeningOf(hero, level), ...ofOthers].flatMap(row => row?.attributeVec ?? []))
}

/** What this hero has in a battle, if it stands in the default array. */
export function attributesOf(hero: VOItemHero, level = hero.serverData.level): HeroAttribute[] {
  if (!hero.isMe) return attributesAt(hero, level)
  const bag = VOItemControl.getInstance()
  const levelOf = (one: VOItemHero) =>
    one === hero ? ItemHeroLevelTableDataUtils.getHeroLevelDataByIDAndLevel(hero.id, level) : one.levelData
  return summed(
    attributesAt(hero, level),
    ...bag.getHerosArmedGeneral().map(one => levelOf(one)?.allAttr),
    VOHeroSkinControl.getInstance().ownedBonus,
    VOHeroSkinControl.getInstance().wornBonus(hero),
    awakeningBonus(hero, level),
    ...heroHooks.attributes.map(more => more(hero, bag.voHeroBattleArrayIDData.m_defineID)),
  )
}

export interface AttributeLine {
  readonly icon: string
  readonly name: string
  readonly value: string
  /** "" while it stays the same. */
  readonly next: string
}

/** A bonus to the attack speed has no line of its own. It shortens the time between two attacks, as in a battle. */
function shownAmount(attributes: readonly HeroAttribute[], type: number): number {
  const amount = amountOf(attributes, type)
  return type === TowerAttribute.attackSpeed
    ? raisedAttackSpeed(amount, amountOf(attributes, TowerAttribute.attackSpeedPercent) / 100)
    : amount
}

/** The attributes that a hero's pages show, and what they would become. */
export function linesOf(
  hero: VOItemHero,
  now: readonly HeroAttribute[],
  then = now,
  withElement = true,
): AttributeLine[] {
  return (hero.heroData?.clientBasisData ?? []).flatMap(({ type, mainType }) => {
    const row = ItemClientHeroTableData.getData(mainType)
    if (!row || (!withElement && ItemHeroLevelTableDataUtils.checkIsElementType(type))) return []
    // Every critical hit deals this much before any growth.
    const given = type === CRIT_DAMAGE ? 10_000 * ConfigIntTableDataUtils.getBattleInitCritValue() : 0
    const [value, next] = [now, then].map(attributes =>
      row.show
        ? word(row.show)
        : `${withCommas(Number(((given + shownAmount(attributes, type)) / row.ratio).toFixed(2)))}${row.symbol}`,
    )
    if (next === value) return { icon: row.icon, name: word(row.info), value, next: '' }
    // Stars multiply the attack, but not what a level adds to it.
    const name = word(row.info)
    const ofStar = type === ATTACK ? word('panel_aside', name, word('hero_merge_stars', 1)) : name
    return { icon: row.icon, name: ofStar, value, next }
  })
}
