import { allHeroes } from '../../content/heroes'
import type { BattleSetup } from '../../src/modules/battle/base/BattleSetup'

interface Wanted {
  readonly seed: string
  readonly count: string
  /** Names of heroes: battles in which none of them plays are left out. */
  readonly only?: string
}

/** The seeds that a tool was asked for. Each stands for one battle. */
export function seedsToPlay(
  { seed, count, only }: Wanted,
  battleOf: (seed: number) => BattleSetup,
): number[] {
  const names = only?.split(',')
  const wanted = allHeroes.filter(({ name }) => names?.includes(name) ?? true).map(({ id }) => id)
  if (!wanted.length) throw new Error(`There is no hero "${only}".`)
  const hasOne = ({ players }: BattleSetup) =>
    players.some(({ heroes }) => heroes.some(({ heroID }) => wanted.includes(heroID)))
  const seeds: number[] = []
  for (let next = Number(seed); seeds.length < Number(count); next++)
    if (hasOne(battleOf(next))) seeds.push(next)
  return seeds
}
