import { activity } from '@/modules/protocol/activity'
import { Refusal } from '@/modules/protocol/Refusal'
import { ActivityFestivalPointsPrizeTableData } from '@/staticdata/activities'
import { give, take } from '../bag'
import { did } from '../deeds'
import { dice } from '../dice'
import { roll } from '../drops'
import { onEvents } from '../events/course'
import { answeringIn, keptForRun, type Run, refused, rowsIn } from '../events/runs'
import type { Feature } from '../features'
import { paid } from '../prizes'
import { type Role, tell } from '../roles'
import { mapOf } from '../wire'

// A festival's item is spent for points, which unlock rewards, or for a prize by chance.

const LACKS_ITEM = 2
const POINTS = 10
const MULTIPLES = [
  { times: 1, weight: 70 },
  { times: 2, weight: 20 },
  { times: 4, weight: 8 },
  { times: 10, weight: 2 },
]

const festivals = keptForRun('event festival', () => ({ score: 0, taken: [] as number[] }), 'by its kind')

const prizesOf = (run: Run) => rowsIn(run, ActivityFestivalPointsPrizeTableData)

const reached = (role: Role, run: Run) => {
  const { score, taken } = festivals(role, run)
  return {
    prizes: prizesOf(run)
      .filter(row => row.score <= score)
      .map(({ prizeID, prize }) => ({ key: prizeID, prize })),
    taken,
  }
}

const dataOf = (role: Role, run: Run) => ({
  activityID: run.id,
  TotalScore: festivals(role, run).score,
  pointReward: mapOf(festivals(role, run).taken.map(id => [id, { isReceive: 1 }])),
})

onEvents('FESTIVAL', { reached })

const messages = answeringIn('FESTIVAL', activity, {
  __cs__p_acticity_festival_syncfestivaldata: (_, role, run) => dataOf(role, run),

  __cs__p_acticity_festival_increasepoints(_, role, run) {
    const festival = festivals(role, run)
    if (prizesOf(run).every(({ score }) => score <= festival.score)) return refused(Refusal.limit)
    if (!take(role, run.row.excLuckDrawNeed)) return refused(LACKS_ITEM)
    const { times } = dice.byWeight(MULTIPLES)
    festival.score += POINTS * times
    return { TotalScore: festival.score, Multiple: times }
  },

  __cs__p_acticity_festival_receivepointsreward: ({ prizeID }, role, run) =>
    paid(role, reached(role, run), prizeID, () =>
      tell(role, activity.Acticity_Festival_SyncFestivalData, dataOf(role, run)),
    ),

  __cs__p_acticity_festival_drawprize(_, role, run) {
    if (!take(role, run.row.excLuckDrawNeed)) return refused(LACKS_ITEM)
    const rewards = roll(run.row.param2)
    give(role, rewards)
    did(role, 'drew', { pool: run.id })
    return { rewards }
  },
})

export const feature: Feature = { messages }
