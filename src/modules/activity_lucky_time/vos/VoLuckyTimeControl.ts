import { perRole } from '@/modules/gamestate/perRole'
import { type PTCL_S_Role_SyncLuckyTimeData, SendLuckyTimeMsg } from '@/modules/protocol/luckytimemsg'
import { single } from '@/utils/single'

/** The lucky box on offer: of several, that with the smallest id. */
export class VoLuckyTimeControl {
  static readonly getInstance = single(() => new VoLuckyTimeControl())

  /** Its id is 0 while there is none. */
  readonly box = perRole(() => ({ m_boxID: 0, m_LuckyTimeNum: 0 }))

  refreshLuckyTimeBoxData({ idData }: PTCL_S_Role_SyncLuckyTimeData): void {
    if (!idData.size) return
    this.box.m_boxID = Math.min(...idData.keys)
    this.box.m_LuckyTimeNum = idData.getObj(this.box.m_boxID)!.daynum
  }

  requestRewardData(openType: number): void {
    if (this.box.m_boxID)
      SendLuckyTimeMsg.__cs__p_role_receiveluckytimeprize({ id: this.box.m_boxID, openType })
  }
}
