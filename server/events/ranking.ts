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

/** Of an event, or of the king league. */
type AnyRound = Pick<Run, 'id' | 'begin' | 'end'>

const lastScores = shared('scores at the end', (): Record<string, Record<string, number>> => ({}))
const nameOf = ({ id, begin }: AnyRound): string => `${id} ${begin}`

/** By role id, of the few who have fought on when the round was over: what they had by then. */
export const heldScores = (where: World | Role, round: AnyRound): Readonly<Record<string, number>> =>
  lastScores(where)[nameOf(round)] ?? {}

/**
 * Before a score changes. A battle that outlasts the round counts for its player, and takes nobody's place: else two friends
 * could keep a duel going until all others are asleep.
 */
export function holdPlace(role: Role, round: AnyRound, score: number): void {
  if (present() >= round.end)
    lastScores(role)[nameOf(round)] = { [role.id]: score, ...heldScores(role, round) }
}

/** The same where places are paid some hours after the last battles: until then an honest one has long ended. */
export const holdSoon = (role: Role, run: Run, battlesEnd: number, score: number): void =>
  holdPlace(role, { ...run, end: battlesEnd + 15 * 60 }, score)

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
  const held = heldScores(world, run)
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
