import { ofRoles, type Standing } from '../ranks'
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

/** Residents have scores too, up to the best that the event names. */
export const standingsIn = (world: World, run: Run): Standing[] =>
  ofRoles(world, role => scoreIn(role, run), {
    best: run.declared.ranking?.best ?? 0,
    unit: run.declared.ranking?.unit,
    seed: `${run.id} ${run.begin}`,
  })

/** From 1; 0 without a score. It also holds for a round that has ended. */
export function placeIn(role: Role, run: Run): number {
  const own = scoreIn(role, run)
  return own && standingsIn(worldOf(role), run).filter(({ score }) => score > own).length + 1
}
