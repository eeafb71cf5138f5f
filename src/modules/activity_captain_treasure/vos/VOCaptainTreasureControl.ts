import { Dispatcher } from '@/engine/Dispatcher'
import { perRole } from '@/modules/gamestate/perRole'
import type { PTCL_S_Activity_GetRandomPrizeData } from '@/modules/protocol/activity'
import { single } from '@/utils/single'
import { VOCaptainTreasure } from './VOCaptainTreasure'

export class VOCaptainTreasureControl extends Dispatcher<'CAPTAIN_CHANGE' | 'CAME_NEARER'> {
  static readonly getInstance = single(() => new VOCaptainTreasureControl())

  private readonly role = perRole(() => ({ records: new Map<number, VOCaptainTreasure>() }))

  getVOCaptainTreasureByID(activityID: number): VOCaptainTreasure | undefined {
    return this.role.records.get(activityID)
  }

  receiveData(data: PTCL_S_Activity_GetRandomPrizeData): void {
    if (data.errorcode) return
    const { activityID, rechargeNum } = data
    const before = this.role.records.get(activityID)
    this.role.records.set(activityID, new VOCaptainTreasure(data))
    this.event('CAPTAIN_CHANGE')
    if (before && !before.isMaxGetNum && rechargeNum > before.rechargeNum)
      this.event('CAME_NEARER', activityID)
  }
}
