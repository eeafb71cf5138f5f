// What skill effects are asked when the board changes. Both clients must ask in the same order.

import { Camp } from '../kinds'
import { PveRuneControl } from '../rune/PveRuneControl'
import { EffectType } from '../skilleffect/effectTypes'
import { VOPveControl } from '../vos/VOPveControl'
import type { VOTower } from '../vos/VOTower'
import { effects, has, run, runOnce } from './asking'
import {
  checkAddPlayerMoraleVlaue,
  checkAllMixLvAddBuff,
  checkAverageMixLvSoon,
  checkBerserkerHero,
  checkChangeMonsterSpeedTower,
  checkKingsHero,
  checkLichKingHero,
  checkVampireHero,
  recountAfterLossSoon,
} from './heroChecks'

/** What the Vega family is told has happened. */
const VegaEvent = { built: 0, swapped: 1, removed: 2 } as const

/** As the reason of a build: the hero was transformed, and is so again. */
export const BUILT_TRANSFORMED = 2

/** For every tower that is built. One that is only restored is not `isNew`. */
export function afterBuild(tower: VOTower, isNew: boolean, reason: number): void {
  const camp = tower.campId
  const registry = effects()
  if (has(tower, EffectType.wheel)) registry.checkWhellTower(camp)
  if (has(tower, EffectType.yinYang)) askYinYangRune(tower, tower)
  if (has(tower, EffectType.linkGod)) registry.checkWhellTower(camp)
  if (has(tower, EffectType.sun)) registry.checkSunEffect(camp)
  if (has(tower, EffectType.oxDemon)) registry.checkOxDemont(camp)
  checkChangeMonsterSpeedTower(camp)
  run(tower, [EffectType.gathersEnergy])
  recountBothBoards()
  run(tower, [EffectType.buffAfterAttack])
  registry.checkYinYangEffect(camp)
  run(tower, [EffectType.berserkerAtMerge], false, false)
  checkSquareMarks(camp)
  run(tower, [EffectType.snowstorm, EffectType.spareBuilt1, EffectType.buffAtBurst])
  registry.checkUnreserved(EffectType.buffAtSameLevel, camp)
  run(
    tower,
    [
      EffectType.extraByKills,
      EffectType.buffByMergeLevels,
      EffectType.buffAtLevelSum,
      EffectType.formAfterMerges,
    ],
    true,
  )
  registry.checkLinGodTower(camp)
  registry.checkLinGodTowerNumAddBuff(camp)
  // More damage by gender, and by job.
  run(tower, [EffectType.buffByGender, EffectType.buffByJob], camp)
  checkAddPlayerMoraleVlaue(camp)
  run(tower, [EffectType.gourdBuff, EffectType.spareBuilt2], true)
  if (isNew) afterNewBuild(tower, reason)
  if (!tower.hasLeft)
    PveRuneControl.getInstance().checkRuneSkill(EffectType.runeBuffWhenBuilt, camp, 0, tower)
}

function afterNewBuild(tower: VOTower, reason: number): void {
  if (has(tower, EffectType.vega)) run(tower, [EffectType.vega], VegaEvent.built)
  else effects().checkFirstOfCamp(EffectType.vega, tower.campId, VegaEvent.built)
  run(tower, [EffectType.monkeyKing], reason)
  run(tower, [EffectType.unparalleled, EffectType.summonsInTime, EffectType.gourd], true)
  run(tower, [EffectType.berserkerWhenBuilt, EffectType.shieldsAroundWhenBuilt], false, true)
  run(tower, [EffectType.extraWhenBuilt])
  run(tower, [EffectType.guanYu, EffectType.magicPill], reason)
  run(tower, [
    EffectType.guanYuBooks,
    EffectType.guanYuBuff,
    EffectType.cardGauge,
    EffectType.spareNewBuilt,
    EffectType.moraleForm,
  ])
  if (!tower.hasLeft) effects().checkEquipSetSameLvAddBuff(tower)
  run(tower, [EffectType.equipCrown])
  if (reason === BUILT_TRANSFORMED) runOnce(tower, EffectType.tangMonk, BUILT_TRANSFORMED)
}

/** The tower has left the board. `refreshAuras` runs at its place among the effects. */
export function afterRemoval(tower: VOTower, checksAverage: boolean, refreshAuras: () => void): void {
  const camp = tower.campId
  const registry = effects()
  askFarewell(tower)
  if (has(tower, EffectType.linkGod)) checkLinks(camp)
  if (has(tower, EffectType.sun)) registry.checkSunEffect(camp)
  if (has(tower, EffectType.monsterSpeed, EffectType.lichKingSlows)) checkChangeMonsterSpeedTower(camp)
  if (has(tower, EffectType.snowstorm)) registry.checkSnowstormEffect(camp)
  if (has(tower, EffectType.unparalleled)) registry.checkUnparalleledEffect(camp)
  if (has(tower, EffectType.oxDemon)) registry.checkOxDemont(camp)
  if (has(tower, EffectType.guanYu)) {
    registry.checkBookGuanYuAddAttack(camp)
    registry.checkAttackGuanYuAddAttack(camp)
  }
  if (checksAverage && !has(tower, EffectType.keepsNoLevel)) checkAverageMixLvSoon(camp)
  if (checksAverage) recountAfterLossSoon(camp)
  refreshAuras()
  if (has(tower, EffectType.damageRateByMorale)) {
    checkAddPlayerMoraleVlaue(camp)
    registry.checkPlayerMoraleShapeshift(camp)
  }
  registry.checkUnreserved(EffectType.buffAtSameLevel, camp)
  recountBothBoards()
  checkBerserkerHero(camp)
  checkVampireHero(camp)
  checkKingsHero(camp)
  checkAllMixLvAddBuff()
  registry.checkLinGodTowerNumAddBuff(camp)
}

/** Only the first of these families that the tower belonged to hears of it, on a copy. */
function askFarewell(tower: VOTower): void {
  const type = (
    [EffectType.wheel, EffectType.yinYang, EffectType.lichKingSquares, EffectType.vega] as const
  ).find(one => has(tower, one))
  if (!type) return
  const copy = tower.cloneTower()
  if (type === EffectType.lichKingSquares) run(copy, [type], tower.campId, true)
  else if (type === EffectType.vega) run(copy, [type], VegaEvent.removed)
  else {
    run(copy, [type])
    effects().checkLinGodTower(tower.campId)
  }
}

/** `acting` has changed places with `other`. */
export function afterSwap(acting: VOTower, other: VOTower): void {
  const camp = acting.campId
  const registry = effects()
  if (has(other, EffectType.yinYang)) {
    registry.checkYinYangEffect(camp)
    registry.checkLinGodTower(camp)
    askYinYangRune(acting, other)
  }
  if (has(other, EffectType.wheel)) {
    registry.checkWhellTower(camp)
    registry.checkLinGodTower(camp)
  }
  // Also where only the neighbours of those who link up have moved.
  checkLinks(camp)
  // For the own camp, the effect that swapped them has done this already.
  if (camp === Camp.other) for (const tower of [acting, other]) run(tower, [EffectType.gourdBuff])
  run(other, [EffectType.unparalleled])
  run(has(acting, EffectType.vega) ? acting : other, [EffectType.vega], VegaEvent.swapped)
  checkSquareMarks(camp)
}

function askYinYangRune(source: VOTower, carrier: VOTower): void {
  const camp = carrier.campId
  const hero = VOPveControl.getInstance().getVOBattleHero(camp, carrier.heroID)
  effects().checkByVOBattleHero(source, source, hero, EffectType.yinYangRune, camp, hero)
}

/** A link god counts as a member of the families that link up. */
function checkLinks(camp: number): void {
  effects().checkWhellTower(camp)
  effects().checkYinYangEffect(camp)
  effects().checkLinGodTower(camp)
}

/** The families that mark squares. */
function checkSquareMarks(camp: number): void {
  checkBerserkerHero(camp)
  checkVampireHero(camp)
  checkLichKingHero(camp)
  checkKingsHero(camp)
}

function recountBothBoards(): void {
  effects().checkUnreserved(EffectType.clock)
  effects().checkUnreserved(EffectType.anubis)
}
