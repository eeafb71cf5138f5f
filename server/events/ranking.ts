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

// Whoever fights on when a round is over has what they win, and takes nobody's place. This holds for all rankings, also for
// those that are no event's.

type AnyRound = Pick<Run, 'id' | 'begin' | 'end'>

/** By round and role id, of the few who have fought on: what they had when the round was over. */
const heldScores = shared('scores at the end', (): Record<string, Record<string, number>> => ({}))
/** Some come back late, and are only then paid for their place. */
const HELD_SECONDS = 90 * DAY_SECONDS
const nameOf = ({ id, begin }: AnyRound): string => `${begin} ${id}`

/** To be called before a score changes. */
export function holdPlace(role: Role, round: AnyRound, score: number): void {
  if (present() < round.end) return
  const all = heldScores(role)
  for (const name of Object.keys(all))
    if (Number.parseInt(name, 10) < round.begin - HELD_SECONDS) delete all[name]
  all[nameOf(round)] = { [role.id]: score, ...all[nameOf(round)] }
}

/** The scores that a role finds in a ranking: its own as it is, and of others what they had when the round was over. */
export function scoresFor(asker: World | Role, round: AnyRound, scoreOf: (role: Role) => number) {
  const held = heldScores(asker)[nameOf(round)] ?? {}
  return (role: Role): number => (role === asker ? undefined : held[role.id]) ?? scoreOf(role)
}

/** Where places are paid some hours after the last battles, those that end until then count for all. */
export const lateAfter = (battlesEnd: number): number => battlesEnd + 15 * 60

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
  const invented = { best, unit, seed: `${run.id} ${run.begin}`, during, trophies }
  return ofRoles(world, scoresFor(world, run, scoreOf), invented)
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
