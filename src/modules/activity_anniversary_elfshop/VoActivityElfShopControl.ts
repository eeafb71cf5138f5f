import { Dispatcher } from '@/engine/Dispatcher'
import { perRole } from '@/modules/gamestate/perRole'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import type { PTCL_S_Activity_RandShopSync, PTCL_T_Activity_RandShop_Item } from '@/modules/protocol/activity'
import { ActivityRandShopLevelTableDataUtils } from '@/modules/utils/activities'
import type { ActivityRandShopLevelTableData } from '@/staticdata/activityLayers'
import { single } from '@/utils/single'
import { ElfItem } from './elfShopKinds'

/** What lies on the elf shop's shelves today. */
export class VoActivityElfShopControl extends Dispatcher<'ELF_SHOP_CHANGE'> {
  static readonly getInstance = single(() => new VoActivityElfShopControl())

  private readonly role = perRole(() => ({ shop: undefined as PTCL_S_Activity_RandShopSync | undefined }))

  responseRandShopSync(reply: PTCL_S_Activity_RandShopSync): void {
    if (reply.errCode) return
    this.role.shop = reply
    this.event('ELF_SHOP_CHANGE')
  }

  /** The goods of one of `ShopType`, in the order of their places; none before the first sync. */
  getShopIDByType(type: number): readonly PTCL_T_Activity_RandShop_Item[] {
    return this.role.shop?.data.getObj(type)?.info.values ?? []
  }

  get refreshesUsed(): number {
    return this.role.shop?.dayRefreshNum ?? 0
  }

  get experience(): number {
    return VOItemControl.getInstance().getCountByStaticId(ElfItem.experience)
  }

  get level(): ActivityRandShopLevelTableData | undefined {
    return ActivityRandShopLevelTableDataUtils.getShopLevelByExp(this.experience)
  }
}
