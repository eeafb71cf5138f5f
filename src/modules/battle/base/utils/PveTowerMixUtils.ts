import { BuffType } from '../buff/buffTypes'
import { PveBuffControl } from '../buff/PveBuffControl'
import { PvePositionBuffControl } from '../buff/PvePositionBuffControl'
import { effects, has } from '../tower/asking'
import { isAtHighestLevel } from '../tower/Board'
import { PveTowerControl } from '../tower/PveTowerControl'
import type { VOTower } from '../vos/VOTower'
import { MixRefusal, VOTowerMixInfo } from '../vos/VOTowerMixInfo'

// Effect types by which the dragged tower may go where others may not.
/** Onto other heroes; its p2 says onto which levels. */
const CROSS = 1021
const CrossLevels = { notHigher: 1, all: 2 } as const
const ANY_HERO = [1022, 1025]
const ANY_HERO_AT_HIGHEST = 1023
/** Onto anything up to the level p1; with a p4 of 1 only onto its own hero. */
const FEED = 1047
const ANYTHING = 1550
const REBUILD = 1562
const ANY_LEVEL = 7001
/** Onto whatever stands on the square buff p1. */
const MARKED_SQUARE = 1605
const EATER = 1573
const EATEN = 1579

/** Whether the source goes onto the target only to eat it. */
export const isEating = (source: VOTower, target: VOTower): boolean =>
  has(source, EATER) && has(target, EATEN)

/** Two towers of one hero and level below the highest may merge. Effects loosen and tighten that. */
export class PveTowerMixUtils {
  /** `source` is the one that is dragged. Changes nothing. */
  static isCanMix(source: VOTower | undefined, target: VOTower | undefined): VOTowerMixInfo {
    const info = new VOTowerMixInfo()
    const refusal = source && target ? refusalOf(source, target) : MixRefusal.missing
    if (refusal !== MixRefusal.none) info.setMixInfo(false, refusal)
    return info
  }
}

function refusalOf(source: VOTower, target: VOTower): number {
  const towers = PveTowerControl.getInstance()
  const dragged = towers.getTowerByGid(source.gid)
  const standing = towers.getTowerByGid(target.gid)
  if (!dragged || !standing) return MixRefusal.notOnBoard
  const buffs = PveBuffControl.getInstance()
  const isAccepted = effects().checkOnceByVORole(target, source, EATEN, true)
  if (buffs.checkRoleBuff(BuffType.noMerge, dragged) || buffs.checkRoleBuff(BuffType.noMerge, standing))
    return MixRefusal.blocked
  if (source.gid === target.gid) return MixRefusal.sameTower
  if (source.campId !== target.campId) return MixRefusal.otherCamp
  const unlike = differenceOf(source, target)
  return unlike || (!isAccepted || isForbidden(source, target) ? MixRefusal.forbidden : MixRefusal.none)
}

const isSameHero = (source: VOTower, target: VOTower): boolean => source.heroID === target.heroID

/** The rules of level, hero and highest level, as far as no effect lifts them. */
function differenceOf(source: VOTower, target: VOTower): number {
  if (has(source, FEED, ANYTHING, REBUILD) || isEating(source, target) || isOnMarkedSquare(source, target))
    return MixRefusal.none
  if (
    source.mixData.level !== target.mixData.level &&
    !has(source, ANY_LEVEL) &&
    !crossesLevels(source, target)
  )
    return MixRefusal.otherLevel
  if (!isSameHero(source, target) && !has(source, CROSS, ANY_HERO_AT_HIGHEST, ...ANY_HERO))
    return MixRefusal.otherHero
  const isTooHigh = isAtHighestLevel(source) || isAtHighestLevel(target)
  return isTooHigh && !has(source, CROSS, ANY_HERO_AT_HIGHEST, ANY_LEVEL)
    ? MixRefusal.highestLevel
    : MixRefusal.none
}

function crossesLevels(source: VOTower, target: VOTower): boolean {
  if (isSameHero(source, target)) return false
  const levels = source.getSkillEffectDataByType(CROSS)?.p2
  return (
    levels === CrossLevels.all ||
    (levels === CrossLevels.notHigher && source.mixData.level >= target.mixData.level)
  )
}

function isOnMarkedSquare(source: VOTower, target: VOTower): boolean {
  const row = source.getSkillEffectDataByType(MARKED_SQUARE)
  const { camp, index } = target.m_voTowerPosition
  return !!row && PvePositionBuffControl.getInstance().isExistPositionBuff(camp, index, row.p1).length > 0
}

function isForbidden(source: VOTower, target: VOTower): boolean {
  if (has(source, EATEN)) return true
  const sameHero = isSameHero(source, target)
  const feed = source.getSkillEffectDataByType(FEED)
  if (feed && (target.mixData.level > feed.p1 || (feed.p4 === 1 && !sameHero))) return true
  if (!isAtHighestLevel(source) || !isAtHighestLevel(target)) return false
  const bothHave = (type: number) => has(source, type) && has(target, type)
  return (
    !!feed || bothHave(REBUILD) || (sameHero && [CROSS, MARKED_SQUARE, ANY_HERO_AT_HIGHEST].some(bothHave))
  )
}
