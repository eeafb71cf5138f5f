import { activityredpacket } from '@/modules/protocol/activityredpacket'
import { Refusal } from '@/modules/protocol/Refusal'
import { ActivityDayRedPacketTableData } from '@/staticdata/activityRecharges'
import { give } from '../bag'
import { answeringIn, keptForRun, type Run, refused, rowsIn } from '../events/runs'
import type { Feature } from '../features'
import { type Role, tell } from '../roles'
import { now } from '../time'

// A few packets a day. The wait for the first begins when the player first comes, and for the next when one is taken.

const today = keptForRun(
  'event red packets',
  () => ({ receiveNum: 0, redPacketBeginTime: now() }),
  'nothing',
  run => run.day,
)

/** The client's clock may be a moment ahead. */
const GRACE_SECONDS = 2

const dataOf = (role: Role, run: Run) => ({ activityID: run.id, ...today(role, run) })

const messages = answeringIn('DAYREDPACKET', activityredpacket, {
  __cs__p_activity_syncdayredpacketdata: (_, role, run) => dataOf(role, run),
  __cs__p_activity_receivedayredpacket: (_, role, run) => {
    const state = today(role, run)
    const packet = rowsIn(run, ActivityDayRedPacketTableData).find(
      ({ redPacketNum }) => redPacketNum === state.receiveNum + 1,
    )
    if (!packet) return refused(Refusal.limit)
    if (now() + GRACE_SECONDS < state.redPacketBeginTime + packet.limitTime)
      return refused(Refusal.notReached)
    Object.assign(state, { receiveNum: packet.redPacketNum, redPacketBeginTime: now() })
    give(role, packet.prize)
    tell(role, activityredpacket.Activity_SyncDayRedPacketData, dataOf(role, run))
    return { rewards: packet.prize }
  },
})

export const feature: Feature = { messages }
