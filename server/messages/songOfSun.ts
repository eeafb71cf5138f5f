import { activity } from '@/modules/protocol/activity'
import { ActivityRechargeRondomChooseTableData } from '@/staticdata/activityRecharges'
import { give } from '../bag'
import { dice } from '../dice'
import { answeringIn, keptForRun, type Run, running } from '../events/runs'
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

const soldAs = (rechargeID: number) =>
  rowsOf(ActivityRechargeRondomChooseTableData).find(row => row.rechargeID === rechargeID)

export const feature: Feature = {
  messages: answeringIn('RECHARGERANDOMCHOOSE', activity, {
    __cs__p_activity_getrechargerandomchoosedata: (_, role, run) => dataOf(role, run),
  }),
  // The client stops selling earlier, so that a payment under way still finds the event running.
  refusesRecharge(role, { id }, count) {
    const row = soldAs(id)
    const run = row && running(role, row.id)
    return !!row && (!run || prizesLeft(role, run).length < count)
  },
  deed(role, deed) {
    const row = deed.name === 'recharged' && soldAs(deed.recharge)
    const run = row && running(role, row.id)
    if (!run) return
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
}
