import { onDemand } from '@/common/subloading/onDemand'
import { Dispatcher } from '@/engine/Dispatcher'
import { perRole } from '@/modules/gamestate/perRole'
import type { PTCL_S_Activity_SyncBenedictionData } from '@/modules/protocol/activity'
import { ActivityBenedictionTableDataUtils } from '@/modules/utils/matches'
import { ownedOf } from '@/modules/utils/owned'
import { LogUtils } from '@/utils/LogUtils'
import { single } from '@/utils/single'

const withPopUp = onDemand(() => import('./BelessPopupControl'), { isUnasked: true })

/** Which gods have given their blessing in this round, and how many tokens the day has brought. */
export class VoActivityBelessControl extends Dispatcher<'BELESS_CHANGE'> {
  static readonly getInstance = single(() => new VoActivityBelessControl())

  private readonly role = perRole(() => ({
    record: undefined as PTCL_S_Activity_SyncBenedictionData | undefined,
    /** A token has been earned, and the player not yet been told. */
    isPopup: false,
  }))

  get belessdata(): PTCL_S_Activity_SyncBenedictionData | undefined {
    return this.role.record
  }

  responseBelessInfoData(reply: PTCL_S_Activity_SyncBenedictionData): void {
    const { role } = this
    if (reply.error)
      return void LogUtils.warn(`PTCL_S_Activity_SyncBenedictionData 4000084 errorcode=${reply.error}`)
    role.isPopup = !!role.record && reply.dayGetNum > role.record.dayGetNum
    role.record = reply
    this.event('BELESS_CHANGE')
  }

  /** After a recharge. */
  popupPlay(): void {
    const { isPopup, record } = this.role
    this.role.isPopup = false
    if (isPopup && record)
      withPopUp(({ BelessPopupControl }) => BelessPopupControl.getInstance().play(record))
  }

  belessPropIsEnough(activityID: number): boolean {
    const token = ActivityBenedictionTableDataUtils.getDataByActivityId(activityID)?.costItem[0]
    return !!token && ownedOf(token) > 0
  }
}
