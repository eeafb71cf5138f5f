import { activity } from '@/modules/protocol/activity'
import { ActivityRechargeRondomChooseTableData } from '@/staticdata/activityRecharges'
import { give } from '../bag'
import { dice } from '../dice'
import { answeringIn, keptForRun, type Run } from '../events/runs'
import { selling } from '../events/selling'
import type { Feature } from '../features'
import { type Role, tell } from '../roles'
import { rowOf, rowsOf } from '../tables'
import { mapOf } from '../wire'

// Each purchase wins one of the prizes that are left.

/** Positions, counted from 0. */
const won = keptForRun('song of sun', (): number[] => [], 'nothing')

const prizesOf = (role: Role, run: Run) =>
  rowOf(ActivityRechargeRondomChooseTableData, run.id)!.prize.map((prize, at) => ({
    ...prize,
    at,
    bReceive: won(role, run).includes(at),
  }))

const prizesLeft = (role: Role, run: Run) => prizesOf(role, run).filter(({ bReceive }) => !bReceive)

const dataOf = (role: Role, run: Run) => ({
  activityID: run.id,
  _data: { positions: mapOf(prizesOf(role, run).map(({ at, bReceive }) => [at, { bReceive }])) },
})

const messages = answeringIn('RECHARGERANDOMCHOOSE', activity, {
  __cs__p_activity_getrechargerandomchoosedata: (_, role, run) => dataOf(role, run),
})

export const feature: Feature = {
  messages,
  // The client stops selling earlier, so that a payment under way still finds the event running.
  ...selling({
    offers: () =>
      rowsOf(ActivityRechargeRondomChooseTableData).map(({ id, rechargeID }) => ({
        activityID: id,
        rechargeID,
      })),
    isOnSale: (role, run) => prizesLeft(role, run).length > 0,
    bought(role, run) {
      const { at, dropType, dropID, dropNum } = dice.byWeight(prizesLeft(role, run))
      const rewards = [{ dropType, dropID, dropNum }]
      won(role, run).push(at)
      give(role, rewards)
      tell(role, activity.Activity_GetRechargeRandomChooseData, dataOf(role, run))
      tell(role, activity.Activity_RechargeRandomChoosePrize, {
        activityID: run.id,
        positionIndex: at,
        rewards,
      })
    },
  }),
}
