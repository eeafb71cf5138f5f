import type { PTCL_T_FightBalance_Role } from '@/modules/protocol/fight'
import type { PTCL_T_Role_Abstract } from '@/modules/protocol/records'
import { sumOf } from '@/utils/sumOf'
import { Side } from '../../base/kinds'
import { TEAM_SIZE } from '../../base/rules'

export const WHOLE = 100

export interface HeroDamage {
  readonly heroID: number
  readonly damage: number
}

export interface SideDamage {
  readonly total: number
  readonly heroes: readonly HeroDamage[]
}

export interface HeroShare {
  readonly heroID: number
  readonly percent: number
}

/** A side whose deeds the server did not tell in full shows its deck without damage. */
export function damageOf(
  { heros, totalHarm }: PTCL_T_FightBalance_Role,
  role: PTCL_T_Role_Abstract,
): SideDamage {
  if (heros.size < TEAM_SIZE)
    return { total: 0, heroes: role.heros.values.map(({ heroID }) => ({ heroID, damage: 0 })) }
  const heroes = heros.values.map(({ heroID, damageTotal }) => ({ heroID, damage: damageTotal.toNumber() }))
  return { total: totalHarm.toNumber(), heroes }
}

/**
 * Whole percents, highest first, that add up to `whole`: the best hero takes what rounding left over. Without any
 * damage all are 0, unless the server has credited the side with its part (`isCredited`).
 */
export function sharesOf(heroes: readonly HeroDamage[], whole = WHOLE, isCredited = false): HeroShare[] {
  const sum = sumOf(heroes, ({ damage }) => damage)
  const shares = heroes
    .toSorted((a, b) => b.damage - a.damage)
    .map(({ heroID, damage }) => ({ heroID, percent: sum ? Math.floor((damage * whole) / sum) : 0 }))
  if (shares.length && (sum || isCredited))
    shares[0].percent += whole - sumOf(shares, ({ percent }) => percent)
  return shares
}

/** The parts of two partners, the player's first. The away side has the rest, if it dealt any damage. */
export function partsOf(
  own: number,
  other: number,
  homeShare: number,
  side: number,
): [own: number, other: number] {
  const rest = (damage: number): number => (damage ? WHOLE - homeShare : 0)
  return side === Side.away ? [rest(own), homeShare] : [homeShare, rest(other)]
}

const STEPS = [
  { above: 80, step: 6 },
  { above: 50, step: 4 },
  { above: 30, step: 3 },
  { above: 18, step: 2 },
]

/** Long bars grow faster, so that all are full at about the same time. */
export const grown = (value: number, target: number): number =>
  Math.min(target, value + (STEPS.find(({ above }) => target > above)?.step ?? 1))
