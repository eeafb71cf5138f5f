import { Dice } from '../dice'
import { isResident, type Role, shared, worldOf } from '../roles'
import { now } from '../time'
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

/** All who have a score, the best first. Residents gather theirs as the round goes by: the best of them about `best`. */
export function rankingOf(viewer: Role, run: Run, best: number): { role: Role; score: number }[] {
  const share = Math.min(1, 0.2 + (now() - run.begin) / (run.end - run.begin))
  const scoreOf = (role: Role): number =>
    isResident(role)
      ? Math.round(best * share * new Dice(`${role.id} ${run.id} ${run.begin}`).next() ** 3)
      : scoreIn(role, run)
  return worldOf(viewer)
    .roles.map(role => ({ role, score: scoreOf(role) }))
    .filter(({ score }) => score > 0)
    .sort((a, b) => b.score - a.score)
}
