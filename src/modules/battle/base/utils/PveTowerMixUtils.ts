import { BuffType } from '../buff/buffTypes'
import { PveBuffControl } from '../buff/PveBuffControl'
import { PvePositionBuffControl } from '../buff/PvePositionBuffControl'
import { EffectType } from '../skilleffect/effectTypes'
import { effects, has } from '../tower/asking'
import { isAtHighestLevel } from '../tower/Board'
import { PveTowerControl } from '../tower/PveTowerControl'
import type { VOTower } from '../vos/VOTower'
import { MixRefusal, VOTowerMixInfo } from '../vos/VOTowerMixInfo'

/** Of `joker`, onto which levels of other heroes it may go. */
const CrossLevels = { notHigher: 1, all: 2 } as const
const ANY_HERO = [EffectType.mergesWithAny, EffectType.awakenedMerge]

/** Whether the source goes onto the target only to eat it. */
export const isEating = (source: VOTower, target: VOTower): boolean =>
  has(source, EffectType.eats) && has(target, EffectType.eatenBy)

/** Pharaohs only borrow their stars: two of them always merge into a piece with so many. */
export const STARS_OF_PHARAOHS = 2
export const arePharaohs = (...pair: readonly VOTower[]): boolean =>
  pair.every(tower => has(tower, EffectType.keepsNoLevel))

/** Two towers of one hero and level below the highest may merge. Effects loosen and tighten that. */
export class PveTowerMixUtils {
  /** `source` is the one that is dragged. Changes nothing. */
  static isCanMix(source: VOTower | undefined, target: VOTower | undefined): VOTowerMixInfo {
    const info = new VOTowerMixInfo()
    const refusal = source && target ? refusalOf(source, target) : MixRefusal.missing
    if (refusal !== MixRefusal.none) info.setMixInfo(false, refusal)
    return info
  }

  /** Why the target can't go onto the source either, as a joker could. To change places is no merge. */
  static refusalOfReverse(source: VOTower, target: VOTower): number {
    const onlySwaps = has(target, EffectType.movesAnywhere) || isOnMarkedSquare(target, source)
    return onlySwaps ? MixRefusal.otherHero : PveTowerMixUtils.isCanMix(target, source).mixErrorCode
  }

  /** Whether a merge of these two equals brings a star, as robots and the assistant want it. */
  static isWorthMixing(source: VOTower, target: VOTower): boolean {
    const isLoss = arePharaohs(source, target) && target.mixData.level >= STARS_OF_PHARAOHS
    return !isLoss && PveTowerMixUtils.isCanMix(source, target).isCanMix
  }
}

function refusalOf(source: VOTower, target: VOTower): number {
  const towers = PveTowerControl.getInstance()
  const dragged = towers.getTowerByGid(source.gid)
  const standing = towers.getTowerByGid(target.gid)
  if (!dragged || !standing) return MixRefusal.notOnBoard
  const buffs = PveBuffControl.getInstance()
  const isAccepted = effects().checkOnceByVORole(target, source, EffectType.eatenBy, true)
  if (source.gid === target.gid) return MixRefusal.sameTower
  if (buffs.checkRoleBuff(BuffType.noMerge, dragged) || buffs.checkRoleBuff(BuffType.noMerge, standing))
    return MixRefusal.blocked
  if (source.campId !== target.campId) return MixRefusal.otherCamp
  // Before the reasons that follow: the same hero or equal stars wouldn't help here.
  if (!isAccepted || has(source, EffectType.eatenBy)) return MixRefusal.forbidden
  const unlike = refusalOfFood(source, target) ?? differenceOf(source, target)
  return unlike || (isForbidden(source, target) ? MixRefusal.forbidden : MixRefusal.none)
}

/** Of a piece that feeds others up to some level. Nothing: it goes by the usual rules. */
function refusalOfFood(source: VOTower, target: VOTower): number | undefined {
  const feed = source.getSkillEffectDataByType(EffectType.feeds)
  if (!feed) return undefined
  const isFed = target.mixData.level <= feed.p1 && (feed.p4 !== 1 || isSameHero(source, target))
  if (isFed) return MixRefusal.none
  return feed.p2 ? undefined : MixRefusal.forbidden
}

const isSameHero = (source: VOTower, target: VOTower): boolean => source.heroID === target.heroID

/** The usual rules of level, hero and highest level, as far as no effect lifts them. */
function differenceOf(source: VOTower, target: VOTower): number {
  if (
    has(source, EffectType.movesAnywhere, EffectType.mergeRebuilds) ||
    isEating(source, target) ||
    isOnMarkedSquare(source, target)
  )
    return MixRefusal.none
  // Before the question of stars: equal ones wouldn't help two different heroes.
  if (
    !isSameHero(source, target) &&
    !has(source, EffectType.joker, EffectType.mergesAnyAtHighest, ...ANY_HERO)
  )
    return MixRefusal.otherHero
  if (
    source.mixData.level !== target.mixData.level &&
    !has(source, EffectType.equipMergesAnyLevel) &&
    !crossesLevels(source, target)
  )
    return MixRefusal.otherLevel
  if (has(source, EffectType.joker, EffectType.mergesAnyAtHighest)) return MixRefusal.none
  const highest = Number(isAtHighestLevel(source)) + Number(isAtHighestLevel(target))
  // Merging two pieces of the highest level would only lose one of them.
  const allowed = has(source, EffectType.equipMergesAnyLevel) ? 1 : 0
  return highest > allowed ? MixRefusal.highestLevel : MixRefusal.none
}

function crossesLevels(source: VOTower, target: VOTower): boolean {
  if (isSameHero(source, target)) return false
  const levels = source.getSkillEffectDataByType(EffectType.joker)?.p2
  return (
    levels === CrossLevels.all ||
    (levels === CrossLevels.notHigher && source.mixData.level >= target.mixData.level)
  )
}

function isOnMarkedSquare(source: VOTower, target: VOTower): boolean {
  const row = source.getSkillEffectDataByType(EffectType.vegaSwap)
  const { camp, index } = target.m_voTowerPosition
  return !!row && PvePositionBuffControl.getInstance().isExistPositionBuff(camp, index, row.p1).length > 0
}

function isForbidden(source: VOTower, target: VOTower): boolean {
  if (!isAtHighestLevel(source) || !isAtHighestLevel(target)) return false
  const bothHave = (type: number) => has(source, type) && has(target, type)
  return (
    has(source, EffectType.feeds) ||
    bothHave(EffectType.mergeRebuilds) ||
    (isSameHero(source, target) &&
      [EffectType.joker, EffectType.vegaSwap, EffectType.mergesAnyAtHighest].some(bothHave))
  )
}
