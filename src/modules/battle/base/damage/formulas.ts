import { DAMAGE } from '../rules'

// The arithmetic of a hit. Percentages are given as such: 50 is a half.

/** A draw from 1 to 100 must stay below it. */
export function criticalRate(rate: number, resistance: number): number {
  return Math.max(rate - resistance, DAMAGE.m_critrateMinValue)
}

export function criticalFactor(percent: number, resistancePercent: number): number {
  return Math.max(percent / 100 - resistancePercent / 100, DAMAGE.m_critDamageMinValue)
}

/** The share of attack that a buff drawn from critical damage loses against a resistance; a cap of 0 is none. */
export function criticalAttackLoss(
  percent: number,
  resistancePercent: number,
  buffMult: number,
  capPercent: number,
): number {
  const loss = Math.min(resistancePercent / 100, percent / 100 - DAMAGE.m_critDamageMinValue) * buffMult
  return capPercent > 0 ? Math.min(loss, capPercent / 100) : loss
}

/** A reduction is a share of 1. Below 0 the monster takes more. */
export function reductionFactor(reduction: number): number {
  return Math.max(1 - reduction, 0)
}

export function elementFactor(attack: number, bonusPercent: number, resistance: number): number {
  const lead = attack * (1 + bonusPercent / 100) - resistance
  return Math.max(1 + DAMAGE.m_dlement_max * lead, DAMAGE.m_dlement_min)
}

export function shieldFactor(shieldBreak: number, bonusPercent: number, reductionPercent: number): number {
  const broken = 1 + shieldBreak * (1 + bonusPercent / 100) * DAMAGE.m_shieldBreakConfig
  return broken * reductionFactor(reductionPercent / 100)
}

/** A share of 0.5 is half as much again. */
export function damageChangeFactor(share: number, resistancePercent: number): number {
  return Math.max(1 + share - resistancePercent / 100, DAMAGE.m_damageChagePercentMinValue)
}
