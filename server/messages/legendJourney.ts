import { activitylegendjourner as journeys } from '@/modules/protocol/activitylegendjourner'
import { Refusal } from '@/modules/protocol/Refusal'
import {
  ActivityNewStageRewardGroupTableData,
  ActivityNewStageRewardRechargePoolTableData,
  ActivityNewStageRewardTableData,
} from '@/staticdata/activityStages'
import { answeringIn, keptForRun, type Run, refused, rowsIn } from '../events/runs'
import { selling } from '../events/selling'
import type { Feature } from '../features'
import { heroesOf } from '../heroes'
import { isHeroOf, isUnlocked } from '../legends'
import { type Role, tell } from '../roles'
import { rowOf, rowsOf } from '../tables'
import { mapOf } from '../wire'

// Packs for the chosen hero, in stages that its level opens. Their limits hold whichever hero is chosen.

const journey = keptForRun(
  'legend journey',
  () => ({
    heroID: 0,
    /** By pool. */
    bought: {} as Record<number, number>,
  }),
  'nothing',
)

function dataOf(role: Role, run: Run) {
  const { heroID, bought } = journey(role, run)
  const stages = Object.entries(bought).map(([pool, rechargeNum]) => [Number(pool), { rechargeNum }] as const)
  return { activityID: run.id, heroID, stages: mapOf(stages) }
}

const tellData = (role: Role, run: Run): void =>
  tell(role, journeys.Activity_NewStageReward_GetData, dataOf(role, run))

const messages = answeringIn('NEWSTAGEREWARD', journeys, {
  __cs__p_activity_newstagereward_getdata: (_, role, run) => dataOf(role, run),
  __cs__p_activity_newstagereward_setheroid({ heroID }, role, run) {
    if (!isHeroOf([rowOf(ActivityNewStageRewardTableData, run.id)!.heroQuality], heroID))
      return refused(Refusal.invalid)
    if (!isUnlocked(role, heroID)) return refused(Refusal.locked)
    journey(role, run).heroID = heroID
    tellData(role, run)
    return { heroID }
  },
})

export const feature: Feature = {
  messages,
  ...selling({
    offers: () => rowsOf(ActivityNewStageRewardRechargePoolTableData),
    isOnSale(role, run, pool) {
      const { heroID, bought } = journey(role, run)
      const stage = rowsIn(run, ActivityNewStageRewardGroupTableData).find(
        row => row.groupID === pool.groupID,
      )!
      // A hero that is not owned yet counts as new, so that the first stage can bring it.
      const level = heroesOf(role).find(({ id }) => id === heroID)?.level ?? 1
      return (
        heroID === pool.heroID &&
        level >= stage.heroLevel &&
        (bought[pool.poolID] ?? 0) < stage.limitRechargeNum
      )
    },
    bought(role, run, { poolID }) {
      const { bought } = journey(role, run)
      bought[poolID] = (bought[poolID] ?? 0) + 1
      tellData(role, run)
    },
  }),
}
