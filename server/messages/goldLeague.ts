import { activity } from '@/modules/protocol/activity'
import { Enum_RANKLIST_TYPE } from '@/modules/protocol/data/enum/activity'
import { Refusal } from '@/modules/protocol/Refusal'
import { RankListPrizeTableData } from '@/staticdata/matches'
import { answering } from '../answering'
import { give } from '../bag'
import type { Round } from '../events/calendar'
import { onEvents } from '../events/course'
import { placeIn, standingsIn } from '../events/ranking'
import { answeringIn, refused, running, runOf } from '../events/runs'
import type { Feature } from '../features'
import {
  dataOf,
  FirstWin,
  limitsOf,
  standingOf,
  stepsToTake,
  tellGoldLeague,
  todayOf,
} from '../leagues/goldLeague'
import { sendMail } from '../mailbox'
import { shared } from '../roles'
import { rowsOf } from '../tables'

const OVER = 2

/** The league that has ended last: its ranking is shown until the next one's matches begin. */
const previous = shared('previous gold league', (): { id?: number; round?: Round } => ({}))

onEvents('GOLDENLEAGUE', {
  ended(role, run) {
    const { id, begin, end, row } = run
    const place = placeIn(role, run)
    const earned = rowsOf(RankListPrizeTableData).find(
      ({ type, rankid }) => type === row.param8 && rankid === place,
    )
    if (earned) sendMail(role, { mailID: earned.mailid, values: [place], annex: earned.prize })
    if (begin >= (previous(role).round?.begin ?? 0))
      Object.assign(previous(role), { id, round: { begin, end } })
    const dayPrize = todayOf(role, run).firstWin === FirstWin.earned ? limitsOf(run).dayPrize : []
    return [...stepsToTake(role, run).flatMap(({ prize }) => prize), ...dayPrize]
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
    __cs__p_activity_receivegoldenleaguedayprize(_, role, run) {
      const today = todayOf(role, run)
      if (today.firstWin !== FirstWin.earned)
        return refused(today.firstWin ? Refusal.taken : Refusal.notReached)
      today.firstWin = FirstWin.taken
      give(role, limitsOf(run).dayPrize)
      tellGoldLeague(role, run)
      return { rewards: limitsOf(run).dayPrize }
    },
    __cs__p_activity_receivegoldenleaguewinnumprize({ winNum }, role, run) {
      const { taken } = standingOf(role, run)
      const step = stepsToTake(role, run).find(each => each.winNum === winNum)
      if (!step) return refused(taken.includes(winNum) ? Refusal.taken : Refusal.notReached)
      taken.push(winNum)
      give(role, step.prize)
      tellGoldLeague(role, run)
      return { rewards: step.prize }
    },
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
