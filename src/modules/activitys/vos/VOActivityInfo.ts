import { ServerTimeControl } from '@/common/time/ServerTimeControl'
import { daysToCome, secondsUntil } from '@/common/time/serverClock'
import { word } from '@/globals/word'
import type { ActivityTableData } from '@/staticdata/activities'
import { BanPickTableData } from '@/staticdata/matches'
import { BattleArrayGroupByFightTypeTableData } from '@/staticdata/towers'
import { startOfDay } from '@/utils/localDay'

export const BattleMode = { plain: 0, banPick: 1, arrayGroup: 2 } as const

/** One activity. It stays the same object as long as the role is played, also from one round to the next. */
export class VOActivityInfo {
  m_bBegin = false
  /** UTC seconds. */
  m_beginTime = 0
  /** Seconds. */
  m_lastTime = 0
  /** As the server has told them. */
  m_No_Change_BeginTime = 0
  m_No_Change_LastTime = 0

  constructor(readonly m_activityTableData: ActivityTableData) {}

  get m_atyID(): number {
    return this.m_activityTableData.id
  }

  get clientType(): number {
    return this.m_activityTableData.activityTypeClient
  }

  /** Its name. */
  get title(): string {
    return word(`event_${this.clientType}`)
  }

  get endTime(): number {
    return this.m_beginTime + this.m_lastTime
  }

  get leftSeconds(): number {
    return secondsUntil(this.endTime)
  }

  /** Today, counted from 1. */
  get day(): number {
    return ServerTimeControl.getInstance().getPassDaysByZero(this.m_beginTime) + 1
  }

  /** How many days follow this one. */
  get daysToCome(): number {
    return daysToCome(this.endTime)
  }

  /** What comes back at midnight doesn't any more. */
  get isLastDay(): boolean {
    return this.endTime * 1000 <= startOfDay(ServerTimeControl.getInstance().serverUtcTime, 1)
  }

  get m_battleMode(): number {
    const { banpick, battleArrayGroup } = this.m_activityTableData
    if (banpick && BanPickTableData.getData(banpick)) return BattleMode.banPick
    const hasGroup = battleArrayGroup && BattleArrayGroupByFightTypeTableData.getData(battleArrayGroup)
    return hasGroup ? BattleMode.arrayGroup : BattleMode.plain
  }

  /** Sorts by order, then by id; those without an order come last. */
  get weight(): number {
    const { order, id } = this.m_activityTableData
    return Number(`${order ? 100 + order : 1000}${id}`)
  }
}
