// Hero families that look at their whole camp again when something has changed on it.

import { CAMPS } from '../kinds'
import { later } from '../later'
import { showOnBadge } from '../showOnBadge'
import type { MomentType } from '../skilleffect/effectTypes'
import { piecesOf, sumOfLevels } from '../skilleffect/families'
import { ARTILLERY } from '../vos/VOArtilleryExp'
import { VOPveControl } from '../vos/VOPveControl'
import type { VOTower } from '../vos/VOTower'
import { effects, has, run } from './asking'

const withCamp = (type: MomentType) => (camp: number) => void effects().checkFirstOfCamp(type, camp, camp)

export const checkBerserkerHero = withCamp(1065)
export const checkVampireHero = withCamp(1076)
export const checkLichKingHero = withCamp(1566)
export const checkKingsHero = withCamp(1597)
const checkAverageMixLvHero = withCamp(1505)

/** In the next tick, when a merge has both removed and built. */
export function checkAverageMixLvSoon(camp: number): void {
  later.call(0, () => checkAverageMixLvHero(camp))
}

export function checkAllMixLvAddBuff(): void {
  for (const camp of CAMPS) effects().checkFirstOfCamp(1529, camp, false)
}

export function checkChangeMonsterSpeedTower(camp: number): void {
  effects().checkUnreserved(1037, camp)
}

export const MORALE = 1593

/** Morale is the merge levels of all the camp's pieces, while one stands that lives on it. */
export function checkAddPlayerMoraleVlaue(camp: number): void {
  const player = VOPveControl.getInstance().getPlayerInfoByCamp(camp)
  const hero = player.getBattleHeroBySkillEffect(MORALE)
  if (!hero) return
  player.moraleNum = effects().getBoTowerFormSkillType(MORALE, camp) ? sumOfLevels(piecesOf(camp)) : 0
  showOnBadge(camp, hero.heroID, player.moraleNum)
  effects().checkPlayerMoraleShapeshift(camp)
}

const EXPERIENCE_PER_MERGE_LEVEL = 3

/** An artillery piece that is merged away leaves its experience to the camp. */
export function checkArtilleryMixAddExp(dragged: VOTower): void {
  if (!has(dragged, ARTILLERY)) return
  const { artilleryExp } = VOPveControl.getInstance().getPlayerInfoByCamp(dragged.campId)
  artilleryExp.addArtilleryExpByExp(EXPERIENCE_PER_MERGE_LEVEL * dragged.mixData.level)
}

const MAGIC_PILL = 1587

/** After a kill. The hero counts it from the deck while none of its towers stands. */
export function checkMagicPillHero(camp: number): void {
  const tower = effects().getBoTowerFormSkillType(MAGIC_PILL, camp)?.voRole
  const hero = VOPveControl.getInstance().getPlayerInfoByCamp(camp).getBattleHeroBySkillEffect(MAGIC_PILL)
  if (tower) run(tower, [MAGIC_PILL], camp)
  else if (hero) effects().checkByVOBattleHero(undefined, undefined, hero, MAGIC_PILL, camp, hero)
}
