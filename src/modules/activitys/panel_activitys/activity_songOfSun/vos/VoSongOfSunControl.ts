import { Dispatcher } from '@/engine/Dispatcher'
import type { VOActivityInfo } from '@/modules/activitys/vos/VOActivityInfo'
import { perRole } from '@/modules/gamestate/perRole'
import { hint } from '@/modules/hint/hint'
import type { PTCL_S_Activity_GetRechargeRandomChooseData } from '@/modules/protocol/activity'
import { ActivityRechargeRondomChooseTableData } from '@/staticdata/activityRecharges'
import { single } from '@/utils/single'

/** Which of the prizes the player has won. */
export class VoSongOfSunControl extends Dispatcher<'SUN_CHANGE'> {
  static readonly getInstance = single(() => new VoSongOfSunControl())

  private readonly role = perRole(() => ({ taken: new Map<number, boolean>() }))

  recieveGetRechargeRandomChooseData({
    _data: { positions },
  }: PTCL_S_Activity_GetRechargeRandomChooseData): void {
    this.role.taken = new Map(positions.keys.map((at, i) => [at, positions.values[i].bReceive]))
    this.event('SUN_CHANGE')
  }

  isTaken(position: number): boolean {
    return !!this.role.taken.get(position)
  }

  get hasAll(): boolean {
    const { taken } = this.role
    return taken.size > 0 && [...taken.values()].every(Boolean)
  }

  /** Whether a purchase can still win something. */
  checkCanRecharge(activity: VOActivityInfo, hints = true): boolean {
    const limitTime = ActivityRechargeRondomChooseTableData.getData(activity.m_atyID)?.limitTime ?? 0
    const isLate = activity.leftSeconds <= limitTime
    if (hints && isLate) hint('activity_songofsun_text2', Math.trunc(limitTime / 60))
    else if (hints && this.hasAll) hint('activity_songofsun_text3')
    return !isLate && !this.hasAll
  }
}
