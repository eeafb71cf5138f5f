import { serverSeconds } from '@/common/time/serverClock'
import { Dispatcher } from '@/engine/Dispatcher'
import { timer } from '@/engine/Timer'
import { VOActivityControl } from '@/modules/activitys/vos/VOActivityControl'
import { perRole } from '@/modules/gamestate/perRole'
import type { PTCL_S_Activity_SyncDayRedPacketData } from '@/modules/protocol/activityredpacket'
import { ActivityDayRedPacketTableDataUtils } from '@/modules/utils/funds'
import type { ActivityDayRedPacketTableData } from '@/staticdata/activityRecharges'
import { single } from '@/utils/single'

const LOOK_MS = 1000

/** The day's next packet, and whether its wait is over. The activity that was told of last decides. */
export class VoActivityRedPacketControl extends Dispatcher<'PACKET_CHANGE'> {
  static readonly getInstance = single(() => new VoActivityRedPacketControl())

  private readonly role = perRole(() => ({
    packet: undefined as ActivityDayRedPacketTableData | undefined,
    endTime: 0,
  }))

  responseSynDayRedPacketData(reply: PTCL_S_Activity_SyncDayRedPacketData): void {
    const { activityID, receiveNum, redPacketBeginTime, aggregateTime } = reply
    const packet = ActivityDayRedPacketTableDataUtils.getActivityDayRedPacket(activityID, receiveNum + 1)
    // Where the server has counted the wait, only the rest of it lies ahead.
    const begin = aggregateTime ? serverSeconds() - aggregateTime : redPacketBeginTime
    Object.assign(this.role, { packet, endTime: begin + (packet?.limitTime ?? 0) })
    timer.loop(LOOK_MS, this, this.lookAtClock)
    this.event('PACKET_CHANGE')
  }

  /** The packet that may be taken now. */
  get duePacket(): ActivityDayRedPacketTableData | undefined {
    const { packet, endTime } = this.role
    const runs = packet && VOActivityControl.getInstance().getVOActivityInfo(packet.activityID)?.m_bBegin
    return runs && serverSeconds() >= endTime ? packet : undefined
  }

  private lookAtClock(): void {
    if (serverSeconds() < this.role.endTime) return
    timer.clear(this, this.lookAtClock)
    this.event('PACKET_CHANGE')
  }
}
