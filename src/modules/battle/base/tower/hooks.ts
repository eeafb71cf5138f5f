// What skill effects are asked when the board changes. Both clients must ask in the same order.

import { Camp } from '../kinds'
import { PveRuneControl } from '../rune/PveRuneControl'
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
  MORALE,
} from './heroChecks'

// Effect types that mark a hero family.
const WHEEL = 1027
const SUN = 1031
const MONSTER_SPEED = 1037
const YIN_YANG = 1042
const SNOWSTORM = 1054
const UNPARALLELED = 1056
const OX_DEMON = 1059
const GUAN_YU = 1082
export const NO_AVERAGE = 1501
const LINK_GOD = 1548
export const TANG_MONK = 1556
const LICH_KING_SLOW = 1565
const LICH_KING = 1566
const GOURD = 1601
const VEGA = 1604

/** What the Vega family is told has happened. */
const VegaEvent = { built: 0, swapped: 1, removed: 2 } as const

/** As the reason of a build: the hero was transformed, and is so again. */
export const BUILT_TRANSFORMED = 2

/** For every tower that is built. One that is only restored is not `isNew`. */
export function afterBuild(tower: VOTower, isNew: boolean, reason: number): void {
  const camp = tower.campId
  const registry = effects()
  if (has(tower, WHEEL)) registry.checkWhellTower(camp)
  if (has(tower, YIN_YANG)) askYinYangRune(tower, tower)
  if (has(tower, LINK_GOD)) registry.checkWhellTower(camp)
  if (has(tower, SUN)) registry.checkSunEffect(camp)
  if (has(tower, OX_DEMON)) registry.checkOxDemont(camp)
  checkChangeMonsterSpeedTower(camp)
  run(tower, [1035])
  recountBothBoards()
  run(tower, [1040])
  registry.checkYinYangEffect(camp)
  run(tower, [1045], false, false)
  checkSquareMarks(camp)
  run(tower, [SNOWSTORM, 1071, 1096])
  registry.checkUnreserved(1504, camp)
  run(tower, [1513, 1525, 1529, 1545], true)
  registry.checkLinGodTower(camp)
  registry.checkLinGodTowerNumAddBuff(camp)
  // More damage by gender, and by job.
  run(tower, [1520, 1522], camp)
  checkAddPlayerMoraleVlaue(camp)
  run(tower, [GOURD, 8008], true)
  if (isNew) afterNewBuild(tower, reason)
  if (!tower.hasLeft) PveRuneControl.getInstance().checkRuneSkill(2007, camp, 0, tower)
}

function afterNewBuild(tower: VOTower, reason: number): void {
  if (has(tower, VEGA)) run(tower, [VEGA], VegaEvent.built)
  else effects().checkFirstOfCamp(VEGA, tower.campId, VegaEvent.built)
  run(tower, [1019], reason)
  run(tower, [UNPARALLELED, 1060, 1600], true)
  run(tower, [1064, 1069], false, true)
  run(tower, [1081])
  run(tower, [GUAN_YU, 1581], reason)
  run(tower, [1083, 1085, 1092, 1517, 1591])
  if (!tower.hasLeft) effects().checkEquipSetSameLvAddBuff(tower)
  run(tower, [7014])
  if (reason === BUILT_TRANSFORMED) runOnce(tower, TANG_MONK, BUILT_TRANSFORMED)
}

/** The tower has left the board. `refreshAuras` runs at its place among the effects. */
export function afterRemoval(tower: VOTower, checksAverage: boolean, refreshAuras: () => void): void {
  const camp = tower.campId
  const registry = effects()
  askFarewell(tower)
  if (has(tower, LINK_GOD)) checkLinks(camp)
  if (has(tower, SUN)) registry.checkSunEffect(camp)
  if (has(tower, MONSTER_SPEED, LICH_KING_SLOW)) checkChangeMonsterSpeedTower(camp)
  if (has(tower, SNOWSTORM)) registry.checkSnowstormEffect(camp)
  if (has(tower, UNPARALLELED)) registry.checkUnparalleledEffect(camp)
  if (has(tower, OX_DEMON)) registry.checkOxDemont(camp)
  if (has(tower, GUAN_YU)) {
    registry.checkBookGuanYuAddAttack(camp)
    registry.checkAttackGuanYuAddAttack(camp)
  }
  if (checksAverage && !has(tower, NO_AVERAGE)) checkAverageMixLvSoon(camp)
  refreshAuras()
  if (has(tower, MORALE)) {
    checkAddPlayerMoraleVlaue(camp)
    registry.checkPlayerMoraleShapeshift(camp)
  }
  registry.checkUnreserved(1504, camp)
  recountBothBoards()
  checkBerserkerHero(camp)
  checkVampireHero(camp)
  checkKingsHero(camp)
  checkAllMixLvAddBuff()
  registry.checkLinGodTowerNumAddBuff(camp)
}

/** Only the first of these families that the tower belonged to hears of it, on a copy. */
function askFarewell(tower: VOTower): void {
  const type = ([WHEEL, YIN_YANG, LICH_KING, VEGA] as const).find(one => has(tower, one))
  if (!type) return
  const copy = tower.cloneTower()
  if (type === LICH_KING) run(copy, [type], tower.campId, true)
  else if (type === VEGA) run(copy, [type], VegaEvent.removed)
  else {
    run(copy, [type])
    effects().checkLinGodTower(tower.campId)
  }
}

/** `acting` has changed places with `other`. */
export function afterSwap(acting: VOTower, other: VOTower): void {
  const camp = acting.campId
  const registry = effects()
  if (has(other, YIN_YANG)) {
    registry.checkYinYangEffect(camp)
    registry.checkLinGodTower(camp)
    askYinYangRune(acting, other)
  }
  if (has(other, WHEEL)) {
    registry.checkWhellTower(camp)
    registry.checkLinGodTower(camp)
  }
  if (has(acting, LINK_GOD) || has(other, LINK_GOD)) checkLinks(camp)
  // For the own camp, the effect that swapped them has done this already.
  if (camp === Camp.other) for (const tower of [acting, other]) run(tower, [GOURD])
  run(other, [UNPARALLELED])
  run(has(acting, VEGA) ? acting : other, [VEGA], VegaEvent.swapped)
  checkSquareMarks(camp)
}

function askYinYangRune(source: VOTower, carrier: VOTower): void {
  const camp = carrier.campId
  const hero = VOPveControl.getInstance().getVOBattleHero(camp, carrier.heroID)
  effects().checkByVOBattleHero(source, source, hero, 1551, camp, hero)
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
  effects().checkUnreserved(1033)
  effects().checkUnreserved(1049)
}
