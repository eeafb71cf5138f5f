import { activity } from '@/modules/protocol/activity'
import { Refusal } from '@/modules/protocol/Refusal'
import { ActivityAccumulateRechargeRankListPrizeTableData } from '@/staticdata/activityRecharges'
import { give } from '../bag'
import { onEvents } from '../events/course'
import { addScore, scoreIn } from '../events/ranking'
import { answeringIn, keptForRun, type Run, refused, runsOf } from '../events/runs'
import type { Feature } from '../features'
import { type Role, tell } from '../roles'
import { rowsOf } from '../tables'
import { mapOf } from '../wire'

// What a role spends in a round is its score, and opens tiers of prizes.

const KIND = 'ACCUMULATERECHARGERANKLIST'

const claimed = keptForRun('event recharge tiers', (): number[] => [])

const tiersDue = (role: Role, run: Run) =>
  rowsOf(ActivityAccumulateRechargeRankListPrizeTableData).filter(
    ({ activityID, prizeID, rechargeNum }) =>
      activityID === run.id && rechargeNum <= scoreIn(role, run) && !claimed(role, run).includes(prizeID),
  )

const dataOf = (role: Role, run: Run) => ({
  activityID: run.id,
  rechargeNum: scoreIn(role, run),
  prize: mapOf(claimed(role, run).map(id => [id, { isReceive: 1 }])),
})

const tellData = (role: Role, run: Run): void =>
  tell(role, activity.Acticity_AccumulateRechargeRankList_SyncRechargeData, dataOf(role, run))

onEvents(KIND, { ended: (role, run) => tiersDue(role, run).flatMap(({ prize }) => prize) })

const messages = answeringIn(KIND, activity, {
  __cs__p_acticity_accumulaterechargeranklist_syncrechargedata: (_, role, run) => dataOf(role, run),
  __cs__p_acticity_accumulaterechargeranklist_receiverechargereward: ({ prizeID }, role, run) => {
    const tier = tiersDue(role, run).find(due => due.prizeID === prizeID)
    if (!tier) return refused(claimed(role, run).includes(prizeID) ? Refusal.taken : Refusal.notReached)
    claimed(role, run).push(prizeID)
    give(role, tier.prize)
    tellData(role, run)
    return { rewards: tier.prize }
  },
})

export const feature: Feature = {
  messages,
  deed(role, { name, count }) {
    if (name !== 'recharged') return
    for (const run of runsOf(role, KIND)) {
      addScore(role, run, count)
      tellData(role, run)
    }
  },
}
