import { Dispatcher } from '@/engine/Dispatcher'
import { perRole } from '@/modules/gamestate/perRole'
import { MeControl } from '@/modules/me_data/MeControl'
import { SendActivity } from '@/modules/protocol/activity'
import type { PTCL_S_Activity_GetRechargeData } from '@/modules/protocol/activityrecharge'
import { ActivityRechargeGearTableData, ActivityTableData } from '@/staticdata/activities'
import { single } from '@/utils/single'
import { VOActivityRoleRechargeGearData } from './VOActivityRoleRechargeGearData'

/** With the activity's id. */
type GearsEvent = 'CHANGE_ActivityGetREechargeData'

/** The packs of all activities that sell some. Only the server changes them, also after a claim. */
export class VOActivityRechargeControl extends Dispatcher<GearsEvent> {
  static readonly getInstance = single(() => new VOActivityRechargeControl())

  private readonly role = perRole(() => ({ gears: new Map<number, VOActivityRoleRechargeGearData[]>() }))

  requestC_Activity_GetRechargeData(activityID: number): void {
    SendActivity.__cs__p_activity_getrechargedata({ activityID })
  }

  setActivityGetREechargeData({ errorcode, activityID, _data }: PTCL_S_Activity_GetRechargeData): void {
    if (errorcode) return
    const ids = ActivityTableData.getData(activityID)?.paramVec1 ?? []
    const gears = ids
      .flatMap(id => ActivityRechargeGearTableData.getData(id) ?? [])
      .map(row => {
        const state = _data.gears.getObj(row.id)
        return new VOActivityRoleRechargeGearData(activityID, row, state?.isReceive, state?.rechargeNum)
      })
    this.role.gears.set(activityID, gears)
    this.event('CHANGE_ActivityGetREechargeData', activityID)
  }

  /** In the order of the activity's row; none before the server has told of them. */
  getVecVOActivityAllGearData(activityID: number): readonly VOActivityRoleRechargeGearData[] {
    return this.role.gears.get(activityID) ?? []
  }

  /** Those that the player has trophies enough to see. */
  getShownGears(activityID: number): VOActivityRoleRechargeGearData[] {
    const { maxScore } = MeControl.getInstance().voRole
    return this.getVecVOActivityAllGearData(activityID).filter(gear => gear.m_tabledata.showLimit <= maxScore)
  }
}
