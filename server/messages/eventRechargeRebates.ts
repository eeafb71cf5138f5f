import { rechargerebatemsg } from '@/modules/protocol/rechargerebatemsg'
import { ActivityTotalRechargeTableData } from '@/staticdata/activityRecharges'
import { onEvents } from '../events/course'
import { answeringIn, keptForRun, type Run, runsOf } from '../events/runs'
import type { Feature } from '../features'
import { paid } from '../prizes'
import { type Role, tell } from '../roles'
import { rowsOf } from '../tables'
import { paidBefore } from '../till'
import { dayOf, startOf } from '../time'
import { mapOf } from '../wire'

// Prizes for what a role spends. A daily rebate begins each day anew; what was left of the day before comes by mail.

const KIND = 'TOTALRECHARGE'

const spent = keptForRun(
  'event recharge rebate',
  () => ({ total: 0, taken: [] as number[] }),
  'by its kind',
  run => !!run.declared.daily,
)

const rowsFor = ({ id }: Run) =>
  rowsOf(ActivityTotalRechargeTableData).filter(({ activityID }) => activityID === id)

const reached = (role: Role, run: Run) => ({
  prizes: rowsFor(run)
    .filter(({ rechargeNum }) => rechargeNum <= spent(role, run).total)
    .map(({ id, prize }) => ({ key: id, prize })),
  taken: spent(role, run).taken,
})

function dataOf(role: Role, run: Run) {
  const { total, taken } = spent(role, run)
  return {
    activityID: run.id,
    rechargeNum: total,
    prize: mapOf(taken.map(id => [id, { isReceive: true }])),
  }
}

const tellData = (role: Role, run: Run): void =>
  tell(role, rechargerebatemsg.Activity_GetTotalRechargeData, dataOf(role, run))

onEvents(KIND, {
  reached,
  began(role, run) {
    const begin = run.declared.daily ? Math.max(run.begin, startOf(dayOf())) : run.begin
    spent(role, run).total += paidBefore(role, begin)
  },
})

export const feature: Feature = {
  messages: answeringIn(KIND, rechargerebatemsg, {
    __cs__p_activity_gettotalrechargedata: (_, role, run) => dataOf(role, run),
    __cs__p_activity_receivetotalrechargeprize: ({ prizeID }, role, run) => ({
      prizeID,
      ...paid(role, reached(role, run), prizeID, () => tellData(role, run)),
    }),
  }),
  deed(role, { name, count }) {
    if (name !== 'recharged') return
    for (const run of runsOf(role, KIND)) {
      spent(role, run).total += count
      tellData(role, run)
    }
  },
}
