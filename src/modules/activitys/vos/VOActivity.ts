import type { VOActivityInfo } from './VOActivityInfo'

/** The activities of one client type. The first is the entry's own, and runs if any of them does. */
export class VOActivity {
  readonly m_activitys: VOActivityInfo[]

  constructor(first: VOActivityInfo) {
    this.m_activitys = [first]
  }

  getRealVOActivityInfo(): VOActivityInfo {
    return this.m_activitys[0]
  }

  get m_p_id(): number {
    return this.m_activitys[0].m_atyID
  }

  get m_activityClientType(): number {
    return this.m_activitys[0].clientType
  }

  get m_activityType(): number {
    return this.m_activitys[0].m_activityTableData.type
  }

  get m_bBegin(): boolean {
    return this.m_activitys[0].m_bBegin
  }

  get m_beginTime(): number {
    return this.m_activitys[0].m_beginTime
  }

  get m_lastTime(): number {
    return this.m_activitys[0].m_lastTime
  }

  getEndTime(): number {
    return this.m_activitys[0].endTime
  }

  getNumberDays(): number {
    return this.m_activitys[0].day
  }

  /** Takes in an activity that is new or has changed. */
  put(activity: VOActivityInfo): void {
    if (!this.m_activitys.includes(activity)) this.m_activitys.push(activity)
    this.m_activitys.sort((a, b) => Number(b.m_bBegin) - Number(a.m_bBegin))
  }
}
