// Hero families that look at their whole camp again when something has changed on it.

import { CAMPS } from '../kinds'
import { later } from '../later'
import { showOnBadge } from '../showOnBadge'
import { EffectType, type MomentType } from '../skilleffect/effectTypes'
import { sumOfLevels, unitsOf } from '../skilleffect/families'
import { VOPveControl } from '../vos/VOPveControl'
import type { VOTower } from '../vos/VOTower'
import { effects, has, run } from './asking'

const withCamp = (type: MomentType) => (camp: number) => void effects().checkFirstOfCamp(type, camp, camp)

export const checkBerserkerHero = withCamp(EffectType.berserkerSquares)
export const checkVampireHero = withCamp(EffectType.vampireSquares)
export const checkLichKingHero = withCamp(EffectType.lichKingSquares)
export const checkKingsHero = withCamp(EffectType.kingsSquares)
const checkAverageMixLvHero = withCamp(EffectType.averageLevel)

/** In the next tick, when a merge has both removed and built. */
export function checkAverageMixLvSoon(camp: number): void {
  later.call(0, () => checkAverageMixLvHero(camp))
}

export function checkAllMixLvAddBuff(): void {
  const type = EffectType.buffAtLevelSum
  for (const camp of CAMPS) {
    effects().checkFirstOfCamp(type, camp, false)
    const hero = VOPveControl.getInstance().getPlayerInfoByCamp(camp).getBattleHeroBySkillEffect(type)
    // Where none is left, nobody else takes the sum off the badge.
    if (hero && !effects().getBoTowerFormSkillType(type, camp)) showOnBadge(camp, hero.heroID, 0)
  }
}

/** Of those who slow all monsters alike, another one takes over where one leaves. */
export function checkChangeMonsterSpeedTower(camp: number): void {
  effects().checkUnreserved(EffectType.monsterSpeed, camp)
  effects().checkLichKingAddLowerSpeedBuff(camp)
}

/** Morale is the merge levels of all the camp's pieces, while one stands that lives on it. */
export function checkAddPlayerMoraleVlaue(camp: number): void {
  const player = VOPveControl.getInstance().getPlayerInfoByCamp(camp)
  const hero = player.getBattleHeroBySkillEffect(EffectType.damageRateByMorale)
  if (!hero) return
  player.moraleNum = effects().getBoTowerFormSkillType(EffectType.damageRateByMorale, camp)
    ? sumOfLevels(unitsOf(camp))
    : 0
  showOnBadge(camp, hero.heroID, player.moraleNum)
  effects().checkPlayerMoraleShapeshift(camp)
}

/** What goes by the number or the levels of all who stand. In the next tick, when a merge has built again. */
export function recountAfterLossSoon(camp: number): void {
  later.call(0, () => {
    effects().checkYinYangEffect(camp)
    checkAddPlayerMoraleVlaue(camp)
    effects().checkFirstOfCamp(EffectType.equipCrown, camp, false)
  })
}

const EXPERIENCE_PER_MERGE_LEVEL = 3

/** An artillery piece that is merged away leaves its experience to the camp. */
export function checkArtilleryMixAddExp(dragged: VOTower): void {
  if (!has(dragged, EffectType.artillery)) return
  const { artilleryExp } = VOPveControl.getInstance().getPlayerInfoByCamp(dragged.campId)
  artilleryExp.addArtilleryExpByExp(EXPERIENCE_PER_MERGE_LEVEL * dragged.mixData.level)
}

/** After a kill. The hero counts it from the deck while none of its towers stands. */
export function checkMagicPillHero(camp: number): void {
  const tower = effects().getBoTowerFormSkillType(EffectType.magicPillKills, camp)?.voRole
  const hero = VOPveControl.getInstance()
    .getPlayerInfoByCamp(camp)
    .getBattleHeroBySkillEffect(EffectType.magicPillKills)
  if (tower) run(tower, [EffectType.magicPillKills], camp)
  else if (hero)
    effects().checkByVOBattleHero(undefined, undefined, hero, EffectType.magicPillKills, camp, hero)
}
