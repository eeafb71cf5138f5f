import { actsFor } from '../actions/acting'
import { BuildAction, type BuildExtra } from '../actions/buildExtra'
import { mergeQuestions } from '../actions/mergeQuestions'
import { Camp, TowerState } from '../kinds'
import { hud } from '../seams/hud'
import { EffectType, type MomentType } from '../skilleffect/effectTypes'
import { effects, has, runOnce } from '../tower/asking'
import { planTower, type TowerPlan } from '../tower/building'
import { checkArtilleryMixAddExp } from '../tower/heroChecks'
import { BUILT_TRANSFORMED } from '../tower/hooks'
import { PveTowerControl } from '../tower/PveTowerControl'
import { VOPveControl } from '../vos/VOPveControl'
import type { VORandomTowerData } from '../vos/VORandomTowerData'
import type { VOTower } from '../vos/VOTower'
import { buildInPlace, dropFromHand, planOf, takeAlong } from './applyBuild'

/** What the two towers' effects make of their merge. */
interface Aftermath {
  mergeCount: number
  markers: number
  /** Above 0: the dragged hero is built at this merge level, whatever was decided. */
  rebuildLevel: number
  feedsTangMonk: boolean
  pill: number
  /** Who eats the other is no new piece: he only takes its square. */
  eater?: VOTower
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

  const handOn = aftermath.eater && takeAlong(aftermath.eater)
  if (source) dropFromHand(source)
  dragged?.switchState(TowerState.removal)
  // The target leaves as any tower does whose square is built on.
  const rebuilt = source && rebuildPlan(source, plan, aftermath.rebuildLevel)
  const seed = (rebuilt && source.randomSeed?.getSeed()) ?? result.seed
  const isFed = extra?.action === BuildAction.addBuff
  const tower = buildInPlace(rebuilt ?? plan, seed, extra, isFed)
  tower?.render?.merged()
  if (tower) handOn?.(tower)
  if (aftermath.markers > 0) effects().checkDieMonsterAddMarkersNum(camp, aftermath.markers)
  if (tower) welcome(tower.voRole, aftermath)
  return true
}

function rebuildPlan(source: VOTower, { square }: TowerPlan, mixLevel: number): TowerPlan | undefined {
  if (!(mixLevel > 0)) return undefined
  return planTower(square.camp, source.heroID, square.index, source.levelUpData.level, mixLevel)
}

function aftermathOf(source: VOTower | undefined, target: VOTower | undefined): Aftermath {
  const aftermath: Aftermath = { mergeCount: 0, markers: 0, rebuildLevel: 0, feedsTangMonk: false, pill: 0 }
  if (!source || !target) return aftermath
  aftermath.feedsTangMonk = mergeQuestions.checkTangMonkMixupFood(source, target)
  aftermath.pill = mergeQuestions.checkMagicPillMixupFood(source, target)
  if (effects().isKingsMixEatTower(source, target)) {
    effects().checkOnceByVORole(source, target, EffectType.kingsEat, false)
    return { ...aftermath, eater: source }
  }
  const hero = VOPveControl.getInstance().getVOBattleHero(target.campId, target.heroID)
  if (hero) hero.passiveMixNum++
  VOPveControl.getInstance().getPlayerInfoByCamp(target.campId).passiveMixNum++
  if (actsFor(target.campId)) askActingSide(source, target, aftermath.feedsTangMonk)
  askBothSides(source, target)
  aftermath.mergeCount = effects().checkOnceByVORole(target, source, EffectType.mergeCount, 0) || 0
  aftermath.markers = source.markersNum + target.markersNum
  aftermath.rebuildLevel = effects().checkOnceByVORole(source, target, EffectType.mergeRebuilds, 0)
  source.markersNum = target.markersNum = 0
  return aftermath
}

/** These draw outcomes of their own, which the acting client announces in further messages. */
function askActingSide(source: VOTower, target: VOTower, feedsTangMonk: boolean): void {
  const { ask, askOnce } = asker(source, target)
  ask([EffectType.shotAtMerge, EffectType.hexesRival, EffectType.summonsAtMerge]) // blast, random hero, summons
  ask([EffectType.sendsMonsterAtMerge], target.campId) // sea monster
  ask([EffectType.draggedComesBack]) // level change
  ask([EffectType.marksSquareAtMerge]) // square buff
  effects().checkByVOTrainerAndCamp(target.campId, EffectType.trainerLevelUpAtMerge, undefined, target)
  askOnce([EffectType.spareMerge1, EffectType.summonsWhenMerged, EffectType.lowestLevelUp])
  if (!feedsTangMonk) ask([EffectType.tangMonk])
}

function askBothSides(source: VOTower, target: VOTower): void {
  const { ask, askOnce } = asker(source, target)
  const camp = target.campId
  ask([EffectType.berserkerAtMerge], false, true) // berserker
  ask([EffectType.shieldsAroundAtMerge]) // shield
  ask([EffectType.monkeyKingMerge], camp) // kill value
  // extra attribute, combos, a buff on all monsters
  ask([EffectType.extraAtMerge, EffectType.combosAtMerge, EffectType.buffAllMonstersAtMerge])
  ask([EffectType.buffAfterMerges, EffectType.buffFrontMonsterAtMerge]) // buffs on towers, on monsters
  checkArtilleryMixAddExp(source)
  // They pay as well when the hero who brings them is the one merged onto.
  if (has(source, EffectType.ingotsAtMerge)) ask([EffectType.ingotsAtMerge])
  else effects().checkByVORole(target, source, EffectType.ingotsAtMerge, false)
  const lover = VOPveControl.getInstance()
    .getPlayerInfoByCamp(camp)
    .getBattleHeroBySkillEffect(EffectType.loveAtMerge)
  if (lover) effects().checkByVOBattleHero(source, target, lover, EffectType.loveAtMerge, false, lover)
  ask([EffectType.spareMerge2])
  askOnce([
    EffectType.equipLevelUpAtMerge,
    EffectType.equipBuffAtMerge,
    EffectType.equipSummonsAtMerge,
    EffectType.equipBuffMonsterAtMerge,
    EffectType.equipBuffAllAtMerge,
    EffectType.spareMerge3,
  ])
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
  runOnce(tower, EffectType.formAfterMerges)
  if (feedsTangMonk) runOnce(tower, EffectType.tangMonk, BUILT_TRANSFORMED)
  if (pill) runOnce(tower, EffectType.magicPill, pill)
}
