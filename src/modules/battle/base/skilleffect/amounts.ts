import { chance } from '../chance'
import { Camp, NetMod } from '../kinds'
import { effects } from '../tower/asking'
import { log10 } from '../utils/log10'
import type { VOMonster } from '../vos/VOMonster'
import { EffectType } from './effectTypes'
import { battle } from './families'
import { playerOfCamp } from './pieces'

// The arithmetic that many effects share.

export const raised = (value: number, percent: number): number => value + (value * percent) / 100

/** A limit of 0 is none. */
export const capped = (value: number, limit: number): number => (limit > 0 ? Math.min(value, limit) : value)

/** The entry for a count from 1; the last one serves all higher counts. */
export const entryUpTo = (list: readonly number[], count: number): number | undefined =>
  list[Math.min(count, list.length) - 1]

/** By how many powers of ten the camp's fight power exceeds a mark; never below 0. */
export function powerAbove(camp: number, mark: number): number {
  const { roleInfo } = playerOfCamp(battle().netMod === NetMod.offline ? Camp.own : camp)
  return log10(Math.max(1, (roleInfo.fightPower ?? 0) / mark))
}

/** A monster's own effect may spare it damage that goes by its hit points. */
export const resistsShares = (monster: VOMonster): boolean =>
  effects().checkByVORole(monster, monster, EffectType.sparedFromShares, false)

export const drawOne = <T>(list: readonly T[]): T => list[chance.randomMinMaxInt(0, list.length - 1)]

/** The index of one of the weights; 0 without any. */
export function drawWeighted(weights: readonly number[]): number {
  let left = chance.randomMinMaxInt(0, weights.reduce((sum, weight) => sum + weight, 0) - 1)
  for (const [i, weight] of weights.entries()) {
    left -= weight
    if (left < 0) return i
  }
  return 0
}
