import { actsFor } from '../actions/acting'
import type { BuildExtra } from '../actions/buildExtra'
import { mergeQuestions } from '../actions/mergeQuestions'
import { Camp, TowerState } from '../kinds'
import { hud } from '../seams/hud'
import type { MomentType } from '../skilleffect/effectTypes'
import { effects, has, runOnce } from '../tower/asking'
import { planTower, type TowerPlan } from '../tower/building'
import { checkArtilleryMixAddExp } from '../tower/heroChecks'
import { BUILT_TRANSFORMED, TANG_MONK } from '../tower/hooks'
import { PveTowerControl } from '../tower/PveTowerControl'
import { VOPveControl } from '../vos/VOPveControl'
import type { VORandomTowerData } from '../vos/VORandomTowerData'
import type { VOTower } from '../vos/VOTower'
import { buildInPlace, dropFromHand, MERGE_COUNT, planOf } from './applyBuild'

const KINGS_EAT = 1598
const INGOTS = 1577
const LOVE = 1589
const MAGIC_PILL = 1581

/** What the two towers' effects make of their merge. */
interface Aftermath {
  mergeCount: number
  markers: number
  /** Above 0: the dragged hero is built at this merge level, whatever was decided. */
  rebuildLevel: number
  feedsTangMonk: boolean
  pill: number
}

/**
 * Merges the tower on the square `from` into the decided result. One of the two may be gone already. False, and both
 * stay, when the result can't be built.
 */
export function applyMerge(from: number, result: VORandomTowerData, extra?: BuildExtra | null): boolean {
  const plan = planOf(result)
  if (!plan) return false
  const { camp } = result
  const towers = PveTowerControl.getInstance()
  const dragged = towers.getTowerByPositionAndCamp(camp, from)
  const source = dragged?.voRole
  const target = towers.getVOTowerByPositionAndCamp(camp, result.positionIndex)
  const aftermath = aftermathOf(source, target)

  if (source) dropFromHand(source)
  dragged?.switchState(TowerState.removal)
  // The target leaves as any tower does whose square is built on.
  const rebuilt = source && rebuildPlan(source, plan, aftermath.rebuildLevel)
  const seed = (rebuilt && source.randomSeed?.getSeed()) ?? result.seed
  const tower = buildInPlace(rebuilt ?? plan, seed, extra)
  tower?.render?.merged()
  if (aftermath.markers > 0) effects().checkDieMonsterAddMarkersNum(camp, aftermath.markers)
  if (tower) welcome(tower.voRole, aftermath)
  return true
}

function rebuildPlan(source: VOTower, { square }: TowerPlan, mixLevel: number): TowerPlan | undefined {
  if (!(mixLevel > 0)) return undefined
  return planTower(square.camp, source.heroID, square.index, source.levelUpData.level, mixLevel)
}

function aftermathOf(source: VOTower | undefined, target: VOTower | undefined): Aftermath {
  const aftermath = { mergeCount: 0, markers: 0, rebuildLevel: 0, feedsTangMonk: false, pill: 0 }
  if (!source || !target) return aftermath
  aftermath.feedsTangMonk = mergeQuestions.checkTangMonkMixupFood(source, target)
  aftermath.pill = mergeQuestions.checkMagicPillMixupFood(source, target)
  if (effects().isKingsMixEatTower(source, target)) {
    effects().checkOnceByVORole(source, target, KINGS_EAT, false)
    return aftermath
  }
  const hero = VOPveControl.getInstance().getVOBattleHero(target.campId, target.heroID)
  if (hero) hero.passiveMixNum++
  VOPveControl.getInstance().getPlayerInfoByCamp(target.campId).passiveMixNum++
  if (actsFor(target.campId)) askActingSide(source, target, aftermath.feedsTangMonk)
  askBothSides(source, target)
  aftermath.mergeCount = effects().checkOnceByVORole(target, source, 1546, 0) || 0
  aftermath.markers = source.markersNum + target.markersNum
  aftermath.rebuildLevel = effects().checkOnceByVORole(source, target, 1562, 0)
  source.markersNum = target.markersNum = 0
  return aftermath
}

/** These draw outcomes of their own, which the acting client announces in further messages. */
function askActingSide(source: VOTower, target: VOTower, feedsTangMonk: boolean): void {
  const { ask, askOnce } = asker(source, target)
  ask([1008, 1032, 1024]) // blast, random hero, summons
  ask([1099], target.campId) // sea monster
  ask([1095]) // level change
  ask([1046]) // square buff
  effects().checkByVOTrainerAndCamp(target.campId, 8006, undefined, target)
  askOnce([1502, 1527, 1610])
  if (!feedsTangMonk) ask([TANG_MONK])
}

function askBothSides(source: VOTower, target: VOTower): void {
  const { ask, askOnce } = asker(source, target)
  const camp = target.campId
  ask([1045], false, true) // berserker
  ask([1039]) // shield
  ask([1055], camp) // kill value
  ask([1066, 1090, 1028]) // extra attribute, combos, a buff on all monsters
  ask([1521, 1062]) // buffs on towers, on monsters
  checkArtilleryMixAddExp(source)
  // They pay as well when the hero who brings them is the one merged onto.
  if (has(source, INGOTS)) ask([INGOTS])
  else effects().checkByVORole(target, source, INGOTS, false)
  const lover = VOPveControl.getInstance().getPlayerInfoByCamp(camp).getBattleHeroBySkillEffect(LOVE)
  if (lover) effects().checkByVOBattleHero(source, target, lover, LOVE, false, lover)
  ask([1526])
  askOnce([5007, 5008, 5009, 5010, 5024, 1563])
}

/** Asks the dragged tower's effects, with the other one as their target. */
function asker(source: VOTower, target: VOTower) {
  return {
    ask(types: readonly MomentType[], value: unknown = false, ext?: unknown): void {
      for (const type of types) effects().checkByVORole(source, target, type, value, ext)
    },
    askOnce(types: readonly MomentType[]): void {
      for (const type of types) effects().checkOnceByVORole(source, target, type, false)
    },
  }
}

function welcome(tower: VOTower, { mergeCount, feedsTangMonk, pill }: Aftermath): void {
  if (tower.campId === Camp.own) hud.addTowerPopWord(tower, tower.m_voItemHero.heroData.mixPopWordGroup)
  tower.m_beMixNum = mergeCount
  runOnce(tower, MERGE_COUNT)
  if (feedsTangMonk) runOnce(tower, TANG_MONK, BUILT_TRANSFORMED)
  if (pill) runOnce(tower, MAGIC_PILL, pill)
}
