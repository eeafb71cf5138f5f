import { Dispatcher } from '@/engine/Dispatcher'
import { perRole } from '@/modules/gamestate/perRole'
import type { PTCL_S_Role_MonthSignSync } from '@/modules/protocol/activitymonthsignin'
import { single } from '@/utils/single'
import { VoMonthSignBaseData } from './VoMonthSignBaseData'

/** This month's calendar. */
export class VoMonthSignControl extends Dispatcher<'SIGN_CHANGE'> {
  static readonly getInstance = single(() => new VoMonthSignControl())

  private readonly role = perRole(() => ({ month: undefined as VoMonthSignBaseData | undefined }))

  get m_curSignBaseData(): VoMonthSignBaseData | undefined {
    return this.role.month
  }

  responseMonthSignSyncData(reply: PTCL_S_Role_MonthSignSync): void {
    this.role.month = new VoMonthSignBaseData(reply)
    this.event('SIGN_CHANGE')
  }
}
