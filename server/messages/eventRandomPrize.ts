import { activity } from '@/modules/protocol/activity'
import { Refusal } from '@/modules/protocol/Refusal'
import { ActivityRandomPrizeTableData } from '@/staticdata/activityRecharges'
import { take } from '../bag'
import { did } from '../deeds'
import { onEvents } from '../events/course'
import { answeringIn, keptForRun, type Run, refused, rowsIn, runsOf } from '../events/runs'
import type { Feature } from '../features'
import { paid } from '../prizes'
import { type Role, tell } from '../roles'
import { paidBefore } from '../till'

// Purchases unlock chests, one after the other. Each is opened for its cost, and pays by chance.

const progress = keptForRun('random prizes', () => ({ spent: 0, opened: 0 }), 'by its kind')

const unlocked = (role: Role, run: Run) =>
  rowsIn(run, ActivityRandomPrizeTableData).filter(
    ({ condRechargeNum }) => condRechargeNum <= progress(role, run).spent,
  )

function dataOf(role: Role, run: Run) {
  const { spent, opened } = progress(role, run)
  const prizeNum = unlocked(role, run).length
  return { activityID: run.id, rechargeNum: spent, prizeNum, prizeLastNum: prizeNum - opened }
}

const chests = (role: Role, run: Run) => {
  const mine = progress(role, run)
  return {
    prizes: unlocked(role, run).map(({ cost, prizeID }, at) => ({ key: at, drop: prizeID, cost })),
    taken: {
      includes: (at: number) => at < mine.opened,
      push(at: number) {
        mine.opened = at + 1
      },
    },
  }
}

/** Chests that cost something were only an offer. */
onEvents('RANDOMPRIZE', {
  began(role, run) {
    progress(role, run).spent += paidBefore(role, run.begin)
  },
  reached(role, run) {
    const { prizes, taken } = chests(role, run)
    return { prizes: prizes.filter(({ cost }) => !cost.length), taken }
  },
})

const messages = answeringIn('RANDOMPRIZE', activity, {
  __cs__p_activity_getrandomprizedata: (_, role, run) => dataOf(role, run),
  __cs__p_activity_receiverandomprize(_, role, run) {
    const { opened } = progress(role, run)
    const chest = unlocked(role, run)[opened]
    if (!chest) return refused(Refusal.locked)
    if (!take(role, chest.cost)) return refused(Refusal.lacking)
    return paid(role, chests(role, run), opened, () => {
      did(role, 'openedChest', { item: 0 })
      tell(role, activity.Activity_GetRandomPrizeData, dataOf(role, run))
    })
  },
})

export const feature: Feature = {
  messages,
  deed(role, deed) {
    if (deed.name !== 'recharged') return
    for (const run of runsOf(role, 'RANDOMPRIZE')) {
      progress(role, run).spent += deed.count
      tell(role, activity.Activity_GetRandomPrizeData, dataOf(role, run))
    }
  },
}
