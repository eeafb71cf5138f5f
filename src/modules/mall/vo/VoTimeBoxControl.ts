import { secondsUntil, serverSeconds } from '@/common/time/serverClock'
import { Dispatcher } from '@/engine/Dispatcher'
import { timer } from '@/engine/Timer'
import { showRewards } from '@/modules/gameItems/showRewards'
import { perRole } from '@/modules/gamestate/perRole'
import { endGains, expectGains } from '@/modules/item_datas/gains'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { isRefused } from '@/modules/panels/replies'
import {
  type PTCL_S_Role_ReceiveTimeBoxPrize,
  type PTCL_T_Role_TimeBox,
  SendMall,
} from '@/modules/protocol/mall'
import { Refusal } from '@/modules/protocol/Refusal'
import { VIDEO_BOX } from '@/modules/task/taskKinds'
import { all } from '@/modules/utils/shapes'
import { TimeBoxTableData } from '@/staticdata/events'
import { single } from '@/utils/single'

/** A free box that fills up with time. */
export class VoTimeBox {
  constructor(
    readonly m_timeBoxTableData: TimeBoxTableData,
    private readonly record: PTCL_T_Role_TimeBox,
  ) {}

  get positionID(): number {
    return this.record.positionID
  }

  /** How many were opened today. */
  get m_dayNum(): number {
    return this.record.dayNum
  }

  /** How many are ready. */
  get m_boxNum(): number {
    const { maxNum, cdTime } = this.m_timeBoxTableData
    const waited = serverSeconds() - this.record.nextPrizeTime
    return waited < 0 ? 0 : Math.min(maxNum, 1 + Math.floor(waited / cdTime))
  }

  /** When one more is ready, in server seconds; nothing while it is full. */
  get nextTime(): number | undefined {
    const { maxNum, cdTime } = this.m_timeBoxTableData
    return this.m_boxNum < maxNum ? this.record.nextPrizeTime + this.m_boxNum * cdTime : undefined
  }
}

export class VoTimeBoxControl extends Dispatcher<'TIME_BOX_CHANGE'> {
  static readonly getInstance = single(() => new VoTimeBoxControl())

  private readonly role = perRole(() => ({ boxes: [] as VoTimeBox[], claimed: [] as readonly Drop[] }))

  get boxes(): readonly VoTimeBox[] {
    return this.role.boxes
  }

  /** All but the one that the task panel shows. */
  get shopBoxes(): VoTimeBox[] {
    return this.boxes.filter(({ positionID }) => positionID !== VIDEO_BOX)
  }

  set serverSynchronousTimeBox(records: readonly PTCL_T_Role_TimeBox[]) {
    const rows = all(TimeBoxTableData)
    this.role.boxes = records.flatMap(record =>
      rows.filter(({ id }) => id === record.boxID).map(row => new VoTimeBox(row, record)),
    )
    this.announce()
  }

  claim(box: VoTimeBox): void {
    this.role.claimed = box.m_timeBoxTableData.prize
    expectGains()
    SendMall.__cs__p_role_receivetimeboxprize({ positionID: box.positionID })
  }

  /** The reply doesn't name the prize. */
  recieveClaim(reply: PTCL_S_Role_ReceiveTimeBoxPrize): void {
    if (isRefused(reply, { [Refusal.notReached]: 'common_prompt_box_cooling' })) endGains()
    else showRewards(this.role.claimed)
  }

  /** Now, and whenever one more box is ready. */
  private announce(): void {
    const waits = this.boxes.flatMap(({ nextTime }) => (nextTime ? secondsUntil(nextTime) + 1 : []))
    if (waits.length) timer.once(1000 * Math.min(...waits), this, this.announce)
    this.event('TIME_BOX_CHANGE')
  }
}
