// The formulas of a tower's attributes.

import { BuffType } from '../buff/buffTypes'

export const TowerAttribute = {
  attack: 1,
  attackSpeed: 2,
  critDamage: 4,
  attackPercent: 11,
  attackSpeedPercent: 12,
} as const

/** Types run from 1 to this. */
export const LAST_ATTRIBUTE = 43

/** From 100 percent on the divisor would be 0 or negative. */
const LEAST_DIVISOR = 0.01

export const raisedAttack = (attack: number, percent: number): number => attack * (1 + percent / 100)

export const raisedAttackSpeed = (speed: number, percent: number): number =>
  speed / Math.max(1 - percent / 100, LEAST_DIVISOR)

/** An attribute after the buffs of one more type, whose values come to `value`. */
export function withBuffs(
  type: number,
  base: number,
  soFar: number,
  buffType: number,
  value: number,
): number {
  if (buffType === BuffType.attackPercent) return soFar + base * value
  return type === TowerAttribute.attackSpeed ? base * value : soFar + value
}
