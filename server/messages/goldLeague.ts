import { activity } from '@/modules/protocol/activity'
import { Enum_RANKLIST_TYPE } from '@/modules/protocol/data/enum/activity'
import { GoldenLeagueRewardTableData } from '@/staticdata/leagues'
import { RankListPrizeTableData } from '@/staticdata/matches'
import { answering } from '../answering'
import type { Round } from '../events/calendar'
import { onEvents } from '../events/course'
import { placeIn, standingsIn } from '../events/ranking'
import { answeringIn, type Run, rowsIn, running, runOf } from '../events/runs'
import type { Feature } from '../features'
import { shared } from '../kept'
import { dataOf, FirstWin, limitsOf, standingOf, tellGoldLeague, todayOf } from '../leagues/goldLeague'
import { sendMail } from '../mailbox'
import { paid, reachedBy } from '../prizes'
import type { Role } from '../roles'
import { rowsOf } from '../tables'

const OVER = 2

/** The league that has ended last: its ranking is shown until the next one's matches begin. */
const previous = shared('previous gold league', (): { id?: number; round?: Round } => ({}))

const firstWin = (role: Role, run: Run) => {
  const today = todayOf(role, run)
  return {
    prizes: today.firstWin ? [{ key: 1, prize: limitsOf(run).dayPrize }] : [],
    taken: {
      includes: () => today.firstWin === FirstWin.taken,
      push() {
        today.firstWin = FirstWin.taken
      },
    },
  }
}

const ladder = (role: Role, run: Run) => {
  const { wins, taken } = standingOf(role, run)
  const rows = rowsIn(run, GoldenLeagueRewardTableData)
  const goals = rows.map(({ winNum, prize }) => ({ need: winNum, prize }))
  return reachedBy(wins, goals, taken)
}

onEvents('GOLDENLEAGUE', {
  reached: ladder,
  reachedToday: firstWin,
  ended(role, run) {
    const { id, begin, end, row } = run
    const place = placeIn(role, run)
    const earned = rowsOf(RankListPrizeTableData).find(
      ({ type, rankid }) => type === row.param8 && rankid === place,
    )
    if (earned) sendMail(role, { mailID: earned.mailid, values: [place], annex: earned.prize })
    if (begin >= (previous(role).round?.begin ?? 0))
      Object.assign(previous(role), { id, round: { begin, end } })
  },
})

const messages = [
  ...answering(activity, {
    __cs__p_activity_getgoldenleaguedata({ activityID }, { role }) {
      const run = running(role, activityID)
      return run?.declared.kind === 'GOLDENLEAGUE' ? dataOf(role, run) : { activityID, error: OVER }
    },
  }),
  ...answeringIn('GOLDENLEAGUE', activity, {
    __cs__p_activity_receivegoldenleaguedayprize: (_, role, run) =>
      paid(role, firstWin(role, run), 1, () => tellGoldLeague(role, run)),
    __cs__p_activity_receivegoldenleaguewinnumprize: ({ winNum }, role, run) =>
      paid(role, ladder(role, run), winNum, () => tellGoldLeague(role, run)),
  }),
]

export const feature: Feature = {
  messages,
  standings(world, { rankType }) {
    if (rankType !== Enum_RANKLIST_TYPE.RANKLIST_TYPE_ACTIVITY_GOLDENLEAGUEHISTORY) return undefined
    const { id, round } = previous(world)
    return id && round ? standingsIn(world, runOf(id, round)) : []
  },
}
