import { ModeStore } from '@/modules/playassemble/ModeStore'
import { PTCL_T_Role_BossRewardOrder } from '@/modules/protocol/role'
import { setting } from '@/modules/utils/setting'
import { single } from '@/utils/single'

export const bountySetting = (name: 'score' | 'kill_num' | 'help_kill_num'): number =>
  setting(`boss_reward_order_${name}`)

export class VOBossRewardOrderControl extends ModeStore<PTCL_T_Role_BossRewardOrder> {
  static readonly getInstance = single(() => new VOBossRewardOrderControl(PTCL_T_Role_BossRewardOrder))

  /** The boss and the army that were chosen last. */
  createRoomParam: number[] = []

  /** Further help is unpaid. */
  get hasAllForHelping(): boolean {
    return this.getData(this.currentID).helpKillBossNum >= bountySetting('help_kill_num')
  }
}
