import { Dispatcher } from '@/engine/Dispatcher'
import { perRole } from '@/modules/gamestate/perRole'
import { type PTCL_S_Role_Get_DailyWinData, SendRole } from '@/modules/protocol/role'
import { setting } from '@/modules/utils/setting'
import { single } from '@/utils/single'

/** How many of today's wins still pay double. */
export class VoFirstWinDoubleControl extends Dispatcher<'DOUBLE_CHANGE'> {
  static readonly getInstance = single(() => new VoFirstWinDoubleControl())

  private readonly role = perRole(() => ({ remainNum: 0 }))

  get remainNum(): number {
    return this.role.remainNum
  }

  requestGetDailyWinData(): void {
    SendRole.__cs__p_role_get_dailywindata({})
  }

  receiveGetDailyWinData({ IsCanJoin, WinTime }: PTCL_S_Role_Get_DailyWinData): void {
    const perDay = setting('daily_win_time')
    this.role.remainNum = IsCanJoin ? perDay - WinTime : 0
    this.event('DOUBLE_CHANGE')
  }
}
