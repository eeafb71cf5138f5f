import { ofRoles, type Standing } from '../ranks'
import { type Role, shared, worldOf } from '../roles'
import type { World } from '../world'
import type { Run } from './runs'

// Scores that the players of a zone gather in a round, and their order.

/** By activity and the begin of its round: scores by role. The round before is kept, for those who come back late. */
const boards = shared('event scores', (): Record<number, Record<number, Record<string, number>>> => ({}))
const ROUNDS_KEPT = 2

function scoresOf(role: Role, { id, begin }: Run): Record<string, number> {
  boards(role)[id] ??= {}
  const rounds = boards(role)[id]
  rounds[begin] ??= {}
  return rounds[begin]
}

export const scoreIn = (role: Role, run: Run): number => scoresOf(role, run)[role.id] ?? 0

export function addScore(role: Role, run: Run, points: number): void {
  scoresOf(role, run)[role.id] = scoreIn(role, run) + points
  const rounds = boards(role)[run.id]
  for (const begin of Object.keys(rounds)
    .map(Number)
    .sort((a, b) => b - a)
    .slice(ROUNDS_KEPT))
    if (begin !== run.begin) delete rounds[begin]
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
