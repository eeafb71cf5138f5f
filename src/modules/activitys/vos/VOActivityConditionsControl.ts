import { GameCDControl } from '@/common/cdmgr/GameCDControl'
import type { VOCDTime } from '@/common/cdmgr/VOCDTime'
import { secondsUntil } from '@/common/time/serverClock'
import { Dispatcher } from '@/engine/Dispatcher'
import { EventType } from '@/modules/activitys/EventType'
import { single } from '@/utils/single'
import { TimeUtils } from '@/utils/TimeUtils'
import type { VOActivityInfo } from './VOActivityInfo'

/** Client types that stay out of sight for the first `param8` seconds of a role, so that a newcomer can look around. */
const OPENING_LATE: readonly number[] = [
  EventType.starterPacks,
  EventType.lineUpPacks,
  EventType.sweetWeek,
  EventType.growthFund,
  EventType.newYearCash,
]
const RESTRICTED: readonly number[] = [EventType.starterPacks, EventType.sweetWeek]

const keyOf = (clientType: number): string => `CD_ACTIVITY_CLIENT_CONDITIONS_${clientType}`

/** Opens the activities whose opening the client decides. */
export class VOActivityConditionsControl extends Dispatcher<'ACTIVITY_RESTRICTIONS' | 'CONDITIONS_MET'> {
  static readonly getInstance = single(() => new VOActivityConditionsControl())

  isWaiting(clientType: number): boolean {
    return (
      OPENING_LATE.includes(clientType) && GameCDControl.getInstance().getLeftSecond(keyOf(clientType)) > 0
    )
  }

  follow(activity: VOActivityInfo): void {
    if (!OPENING_LATE.includes(activity.clientType)) return
    const opens = TimeUtils.roleCreatTime() + activity.m_activityTableData.param8
    const key = keyOf(activity.clientType)
    GameCDControl.getInstance().on(key, this, this.conditionsOpen, [activity])
    GameCDControl.getInstance().update(key, secondsUntil(opens))
  }

  private conditionsOpen(activity: VOActivityInfo, { cdType, leftSecond }: VOCDTime): void {
    if (leftSecond > 0) return
    GameCDControl.getInstance().off(cdType, this, this.conditionsOpen)
    if (RESTRICTED.includes(activity.clientType)) this.event('ACTIVITY_RESTRICTIONS', activity)
    this.event('CONDITIONS_MET', activity)
  }
}
