import { COUNTED_KILLS, HuntState, LEAST_WAVE, Position } from '@/modules/game_hunting_match/huntRules'
import type { Wish } from './matches/Match'
import type { Mode, Verdict } from './matches/Mode'
import type { Role } from './roles'
import { int64Of } from './wire'

// What the hunt and the duel match have in common: two partners on a side of their choice, who fight for points.

export function raceResult(role: Role, { report, wave }: Verdict) {
  const killed = report?.fightRoleInfo.getObj(int64Of(role.id))?.typeMonster
  const kills = COUNTED_KILLS.map(type => killed?.getObj(type)?.deathNum ?? 0)
  const state = wave < LEAST_WAVE ? HuntState.minRound : HuntState.normal
  return { state, counts: state === HuntState.normal ? [...kills, wave] : [] }
}

const positionOf = (wish?: Wish): number => wish?.params[1] ?? Position.either

export const byPositions = {
  fits: (one, other) =>
    positionOf(one.wish) === Position.either || positionOf(one.wish) !== positionOf(other.wish),
  /** In a room the host chooses first. */
  guestParams: (host, [activityID = 0, position = Position.either]) => [
    activityID,
    position === positionOf(host) ? Position.either : position,
  ],
  isAway: (first, other) => positionOf(first) === Position.away || positionOf(other) === Position.home,
} satisfies Partial<Mode>
