import { VideoPlace } from '@/modules/Advert/VideoPlace'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { activity } from '@/modules/protocol/activity'
import { Refusal } from '@/modules/protocol/Refusal'
import { QQNewYearCashWithdrawalActivityTableData } from '@/staticdata/events'
import { LUCKY_MONEY } from '../../content/events/newYearCash'
import { item } from '../../content/rows'
import { answering } from '../answering'
import { give, take } from '../bag'
import { askFor } from '../events/course'
import { answeringIn, keptForRun, type Run, refused, rowsIn, runsOf } from '../events/runs'
import type { Feature } from '../features'
import { type Role, tell, worldOf } from '../roles'
import { now } from '../time'
import { hasWatched, useVideo } from '../videos'

// Tasks pay lucky money into the bag. It is withdrawn in steps, as diamonds: no real money is ever paid.

interface Entry {
  readonly title: string
  /** Hundredths. */
  readonly amt: number
  readonly createTime: number
}

/** The newest first. */
const books = keptForRun(
  'new year cash',
  () => ({ packets: [] as Entry[], withdrawals: [] as Entry[] }),
  'nothing',
)

function dataOf(role: Role, run: Run) {
  const { packets, withdrawals } = books(role, run)
  return {
    activityID: run.id,
    receiveNum: withdrawals.length,
    cashOutData: { data: withdrawals },
    achieveData: { data: packets },
    participantsNum: worldOf(role).roles.length,
  }
}

const messages = [
  ...answering(activity, {
    __cs__p_activity_syncqqnewyearcashinfo({ activityID }, { role }) {
      askFor(role, activityID)
      const run = runsOf(role, 'QQ_NEWYEAR_CASH').find(({ id }) => id === activityID)
      return { activityID, ...(run && dataOf(role, run)) }
    },
  }),
  ...answeringIn('QQ_NEWYEAR_CASH', activity, {
    __cs__p_activity_qqnewyearcashout(_, role, run) {
      const { withdrawals } = books(role, run)
      const step = rowsIn(run, QQNewYearCashWithdrawalActivityTableData).find(
        ({ withdrawalnum }) => withdrawalnum === withdrawals.length + 1,
      )
      if (!step) return refused(Refusal.limit)
      // Each withdrawal takes a video of its own.
      if (!hasWatched(role, VideoPlace.cashWithdrawal)) return refused(Refusal.locked)
      if (!take(role, [item(LUCKY_MONEY, step.money)])) return refused(Refusal.lacking)
      const rewards = [item(ItemId.diamond, Math.floor((step.money * run.row.param2) / 100))]
      useVideo(role, VideoPlace.cashWithdrawal)
      withdrawals.unshift({ title: step.title, amt: step.money, createTime: now() })
      give(role, rewards)
      tell(role, activity.Activity_SyncQQNewYearCashInfo, dataOf(role, run))
      return { rewards }
    },
  }),
]

export const feature: Feature = {
  messages,
  deed(role, deed) {
    if (deed.name !== 'gained' || deed.item !== LUCKY_MONEY) return
    for (const run of runsOf(role, 'QQ_NEWYEAR_CASH')) {
      books(role, run).packets.unshift({ title: 'qq_new_year_packet', amt: deed.count, createTime: now() })
      tell(role, activity.Activity_SyncQQNewYearCashInfo, dataOf(role, run))
    }
  },
}
