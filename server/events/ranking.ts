import { ofRoles, placeOf, type Standing } from '../ranks'
import { type Role, worldOf } from '../roles'
import type { World } from '../world'
import { keptForRound } from './rounds'
import type { Run } from './runs'

// Scores that the players of a zone gather in a round, and their order.

const scoresOf = keptForRound('event scores', (): Record<string, number> => ({}))

export const scoreIn = (role: Role, run: Run): number => scoresOf(role, run)[role.id] ?? 0

export function addScore(role: Role, run: Run, points: number): void {
  scoresOf(role, run)[role.id] = scoreIn(role, run) + points
}

/** A standing for each role in a round. Residents gather scores too, which come to the best at its end. */
export const ofRound = (
  world: World,
  run: Run,
  scoreOf: (role: Role) => number,
  best: number,
  unit?: number,
): Standing[] => ofRoles(world, scoreOf, { best, unit, seed: `${run.id} ${run.begin}`, during: run })

export const standingsIn = (world: World, run: Run): Standing[] => {
  const { best = 0, unit } = run.declared.ranking ?? {}
  return ofRound(world, run, role => scoreIn(role, run), best, unit)
}

/** From 1; 0 without a score. It also holds for a round that has ended. */
export function placeIn(role: Role, run: Run): number {
  const own = scoreIn(role, run)
  return own && placeOf(standingsIn(worldOf(role), run), own)
}
