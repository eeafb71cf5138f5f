import { activity } from '@/modules/protocol/activity'
import { ActivityCarnivalTableData } from '@/staticdata/activityRecharges'
import { roll } from '../drops'
import { answeringIn, keptForRun, type Run, runsDuring } from '../events/runs'
import type { Feature } from '../features'
import { type Role, tell } from '../roles'
import { rowOf } from '../tables'

// While a party runs, the first battles of each day bring something extra, won or lost.

const today = keptForRun(
  'event party',
  () => ({ paid: 0 }),
  'nothing',
  run => run.day,
)

const dataOf = (role: Role, run: Run) => ({ activityID: run.id, dailyRewardTimes: today(role, run).paid })

const messages = answeringIn('CARNIVAL', activity, {
  __cs__p_activity_carnival_syncactivityroledata: (_, role, run) => dataOf(role, run),
})

export const feature: Feature = {
  messages,
  battlePrizes: (role, { fightType, hasFought, begun }) =>
    runsDuring(role, begun, 'CARNIVAL').flatMap(run => {
      const { fightTypes, dropId, dailyRewardTimes } = rowOf(ActivityCarnivalTableData, run.id)!
      if (!hasFought || !fightTypes.includes(fightType) || today(role, run).paid >= dailyRewardTimes)
        return []
      today(role, run).paid++
      tell(role, activity.Activity_Carnival_SyncActivityRoleData, dataOf(role, run))
      return roll(dropId)
    }),
}
