import { rechargerebatemsg } from '@/modules/protocol/rechargerebatemsg'
import { ActivityTotalRechargeTableData } from '@/staticdata/activityRecharges'
import { nameOf, onEvents } from '../events/course'
import { claimStep, unclaimedSteps } from '../events/milestones'
import { answeringIn, keptForRun, type Run, refused, runsOf } from '../events/runs'
import type { Feature } from '../features'
import { mailOwed } from '../owed'
import { type Role, tell } from '../roles'
import { rowsOf } from '../tables'
import { mapOf } from '../wire'

// Prizes for what a role spends. A daily rebate begins each day anew; what was left of the day before comes by mail.

const KIND = 'TOTALRECHARGE'

const spent = keptForRun(
  'event recharge rebate',
  ({ day }) => ({ day, total: 0, taken: [] as number[] }),
  'by its kind',
)

const stepsOf = ({ id }: Run) =>
  rowsOf(ActivityTotalRechargeTableData)
    .filter(({ activityID }) => activityID === id)
    .map(({ id, rechargeNum, prize }) => ({ id, need: rechargeNum, prize }))

function progress(role: Role, run: Run) {
  const mine = spent(role, run)
  if (run.declared.daily && mine.day !== run.day) {
    mailOwed(role, nameOf(run), unclaimedSteps(mine, stepsOf(run)))
    Object.assign(mine, { day: run.day, total: 0, taken: [] })
  }
  return mine
}

function dataOf(role: Role, run: Run) {
  const { total, taken } = progress(role, run)
  const claimed = stepsOf(run).filter(({ need }) => taken.includes(need))
  return {
    activityID: run.id,
    rechargeNum: total,
    prize: mapOf(claimed.map(({ id }) => [id, { isReceive: true }])),
  }
}

const tellData = (role: Role, run: Run): void =>
  tell(role, rechargerebatemsg.Activity_GetTotalRechargeData, dataOf(role, run))

onEvents(KIND, { ended: (role, run) => unclaimedSteps(progress(role, run), stepsOf(run)) })

export const feature: Feature = {
  messages: answeringIn(KIND, rechargerebatemsg, {
    __cs__p_activity_gettotalrechargedata: (_, role, run) => dataOf(role, run),
    __cs__p_activity_receivetotalrechargeprize: ({ prizeID }, role, run) => {
      const step = stepsOf(run).find(({ id }) => id === prizeID)
      const rewards = claimStep(role, progress(role, run), step)
      if (typeof rewards === 'number') return refused(rewards)
      tellData(role, run)
      return { prizeID, rewards }
    },
  }),
  deed(role, { name, count }) {
    if (name !== 'recharged') return
    for (const run of runsOf(role, KIND)) {
      progress(role, run).total += count
      tellData(role, run)
    }
  },
}
