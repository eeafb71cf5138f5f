import { DAY_SECONDS } from '@/utils/localDay'
import { shared } from '../kept'
import { type Invented, ofRoles, placeOf, type Standing } from '../ranks'
import { type Role, worldOf } from '../roles'
import { present } from '../time'
import type { World } from '../world'
import { keptForRound } from './rounds'
import type { Run } from './runs'

// Scores that the players of a zone gather in a round, and their order.

const scoresOf = keptForRound('event scores', (): Record<string, number> => ({}))

export const scoreIn = (role: Role, run: Run): number => scoresOf(role, run)[role.id] ?? 0

/** By round, of the few who have fought on when it was over: what they had by then. */
const lastScores = shared('scores at the end', (): Record<string, Record<string, number>> => ({}))
const nameOf = ({ id, begin }: Run): string => `${id} ${begin}`

/**
 * Before a score changes. A battle that outlasts the round counts for its player, and takes nobody's place: else two friends
 * could keep a duel going until all others are asleep.
 */
export function holdPlace(role: Role, run: Run, score: number): void {
  if (present() < run.end) return
  const rounds = lastScores(role)
  rounds[nameOf(run)] = { [role.id]: score, ...rounds[nameOf(run)] }
}

export function addScore(role: Role, run: Run, points: number): void {
  holdPlace(role, run, scoreIn(role, run))
  scoresOf(role, run)[role.id] = scoreIn(role, run) + points
}

/**
 * A standing for each role in a round. Residents gather scores too, as long as players can: `during` is the time of the
 * battles, if that isn't the whole round. So nobody loses a place that they can no longer defend.
 */
export function ofRound(
  world: World,
  run: Run,
  scoreOf: (role: Role) => number,
  best: number,
  {
    during = run,
    unit,
    trophies = run.row.condMaxScore,
  }: Pick<Invented, 'during' | 'unit' | 'trophies'> = {},
): Standing[] {
  const held = lastScores(world)[nameOf(run)] ?? {}
  const invented = { best, unit, seed: `${run.id} ${run.begin}`, during, trophies }
  return ofRoles(world, role => held[role.id] ?? scoreOf(role), invented)
}

export const standingsIn = (world: World, run: Run): Standing[] => {
  const { best = 0, unit, trophies, lastDays = Infinity, costsMoney } = run.declared.ranking ?? {}
  const first = Math.max(run.begin, run.end - lastDays * DAY_SECONDS)
  const during = costsMoney ? { begin: 0, end: run.begin } : { begin: first, end: run.end }
  return ofRound(world, run, role => scoreIn(role, run), best, { during, unit, trophies })
}

/** From 1; 0 without a score. It also holds for a round that has ended. */
export function placeIn(role: Role, run: Run): number {
  const own = scoreIn(role, run)
  return own && placeOf(standingsIn(worldOf(role), run), own)
}
