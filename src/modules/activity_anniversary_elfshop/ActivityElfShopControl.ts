import { UI_ViewElfShop } from '@/guicode/viewuicode/activity_anniversary_elfshop'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { showPurse } from '@/modules/activitys/kit/showCost'
import { DropType } from '@/modules/item_datas/itemKinds'
import { single } from '@/utils/single'
import { ElfShelves } from './ElfShelves'
import { ElfItem } from './elfShopKinds'
import { elfShopScenes } from './scenes'

const currency = (dropID: number) => ({ dropType: DropType.item, dropID, dropNum: 0 })

/** The elf shop by itself, as the blind boxes open it. */
export class ActivityElfShopControl extends EventPage<UI_ViewElfShop> {
  static readonly getInstance = single(() => new ActivityElfShopControl(UI_ViewElfShop, elfShopScenes.main))

  override initOnceWhenOnShow(): void {
    this.addInner(new ElfShelves(this.view.m_shelves, this))
  }

  protected override draw(): void {
    const { view } = this
    showPurse(view.m_loader_icon1, view.m_text_count1, currency(ElfItem.magic))
    showPurse(view.m_loader_icon2, view.m_text_count2, currency(ElfItem.apple))
  }
}
