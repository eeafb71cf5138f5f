import { Dispatcher } from '@/engine/Dispatcher'
import { word } from '@/globals/word'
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

  /** What ended the sale; nothing while a purchase can still win something. */
  whyClosed(activity: VOActivityInfo): string {
    const limitTime = ActivityRechargeRondomChooseTableData.getData(activity.m_atyID)?.limitTime ?? 0
    if (activity.leftSeconds <= limitTime) return word('activity_songofsun_text2', Math.trunc(limitTime / 60))
    return this.hasAll ? word('activity_songofsun_text3') : ''
  }

  checkCanRecharge(activity: VOActivityInfo, hints = true): boolean {
    const why = this.whyClosed(activity)
    if (hints && why) hint(why)
    return !why
  }
}
