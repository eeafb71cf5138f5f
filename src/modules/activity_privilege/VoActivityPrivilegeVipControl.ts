import { Dispatcher } from '@/engine/Dispatcher'
import { perRole } from '@/modules/gamestate/perRole'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { MeControl } from '@/modules/me_data/MeControl'
import type { PTCL_S_Role_SyncVipGiftData } from '@/modules/protocol/role'
import { prizesOf } from '@/modules/task/vo/VOTaskControl'
import { ClientSlot } from '@/modules/utils/ClientSlot'
import { game } from '@/modules/utils/game'
import { VipTableDataUtils } from '@/modules/utils/items'
import { setting } from '@/modules/utils/setting'
import type { VipTableData } from '@/staticdata/shop'
import { HashMap } from '@/utils/HashMap'
import { single } from '@/utils/single'

export interface VoPrivilegeVipItem {
  readonly tabledata: VipTableData
  readonly state: 'locked' | 'open' | 'bought'
}

const me = MeControl.getInstance

/** The VIP gifts that are bought. */
export class VoActivityPrivilegeVipControl extends Dispatcher<'VIP_CHANGE'> {
  static readonly getInstance = single(() => new VoActivityPrivilegeVipControl())

  private readonly role = perRole(() => ({ gifts: new HashMap<number, number>() }))

  /** The player's levels, and a few above them where these can be reached. */
  get listVip(): VoPrivilegeVipItem[] {
    const { vipLevel } = me().voRole
    const ahead = game.mayRecharge() ? setting('privilege_level_allow_check_next_vip_level') : 0
    return VipTableDataUtils.allVip.values
      .filter(({ id }) => id <= vipLevel + ahead)
      .map(tabledata => ({
        tabledata,
        state:
          vipLevel < tabledata.id ? 'locked' : this.role.gifts.getObj(tabledata.gift) ? 'bought' : 'open',
      }))
  }

  /** In the gifts that cost nothing. */
  get duePrizes(): Drop[] {
    const free = this.listVip.filter(({ tabledata, state }) => state === 'open' && !tabledata.cost.length)
    return prizesOf(free.map(({ tabledata }) => ({ prizeID: tabledata.gift })))
  }

  /** The player has not looked at it yet. */
  get hasNewLevel(): boolean {
    return game.clientData(ClientSlot.vipLevelSeen) < me().voRole.vipLevel
  }

  markSeen(): void {
    if (!this.hasNewLevel) return
    game.setClientData(ClientSlot.vipLevelSeen, me().voRole.vipLevel)
    this.event('VIP_CHANGE')
  }

  receiveSyncVipGiftData({ gifts }: PTCL_S_Role_SyncVipGiftData): void {
    this.role.gifts = gifts
    this.event('VIP_CHANGE')
  }
}
