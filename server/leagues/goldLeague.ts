import { activity } from '@/modules/protocol/activity'
import { GoldenLeagueTableData } from '@/staticdata/leagues'
import { DAY_SECONDS } from '@/utils/localDay'
import { scoreIn } from '../events/ranking'
import { keptForRun, type Run } from '../events/runs'
import { type Role, tell } from '../roles'
import { rowOf } from '../tables'
import { now } from '../time'
import { mapOf } from '../wire'

// What the server keeps of a role's gold league.

export const Stage = { preparing: 1, playing: 2 } as const
export const FirstWin = { open: 0, earned: 1, taken: 2 } as const

export const standingOf = keptForRun(
  'gold league',
  () => ({
    wins: 0,
    /** In a row. */
    streak: 0,
    defeats: 0,
    /** The steps of the win ladder, by their wins. */
    taken: [] as number[],
  }),
  'by its kind',
)

export const todayOf = keptForRun(
  'gold league today',
  () => ({ matches: 0, defeats: 0, firstWin: FirstWin.open as number }),
  'by its kind',
  run => run.day,
)

export const limitsOf = ({ id }: Run): GoldenLeagueTableData => rowOf(GoldenLeagueTableData, id)!

export const stageOf = ({ end, row }: Run): number =>
  now() >= end - row.param2 * DAY_SECONDS ? Stage.playing : Stage.preparing

export function dataOf(role: Role, run: Run) {
  const { wins, defeats, taken } = standingOf(role, run)
  const today = todayOf(role, run)
  return {
    activityID: run.id,
    stage: stageOf(run),
    isOpen: stageOf(run) === Stage.playing,
    score: scoreIn(role, run),
    winNum: wins,
    failCount: defeats,
    dayMatchNum: today.matches,
    dayFailNum: today.defeats,
    dayFirstSuccessState: today.firstWin,
    prize: mapOf(taken.map(winNum => [winNum, { isReceive: true }])),
  }
}

export const tellGoldLeague = (role: Role, run: Run): void =>
  tell(role, activity.Activity_GetGoldenLeagueData, dataOf(role, run))
