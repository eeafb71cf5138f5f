import { UI_ViewActivityElfShop } from '@/guicode/viewuicode/activity_anniversary_elfshop'
import { EventType } from '@/modules/activitys/EventType'
import { openEvent, shownEvent } from '@/modules/activitys/events'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { HomeTab } from '@/modules/home/homeTabs'
import { HomeTopBarControl } from '@/modules/homepage/HomeTopBarControl'
import { go } from '@/modules/utils/go'
import { single } from '@/utils/single'
import { ElfShelves } from './ElfShelves'
import { ElfItem } from './elfShopKinds'
import { elfShopScenes } from './scenes'

/** The elf shop as a page of home, whose top bar shows its currencies meanwhile. */
export class ActivityElfShopInnerControl extends EventPage<UI_ViewActivityElfShop> {
  static readonly getInstance = single(
    () => new ActivityElfShopInnerControl(UI_ViewActivityElfShop, elfShopScenes.inner),
  )

  override initOnceWhenOnShow(): void {
    this.addInner(new ElfShelves(this.view.m_shelves, this))
  }

  override updateOnShow(): void {
    HomeTopBarControl.getInstance().resetCostItem(ElfItem.magic, ElfItem.apple)
  }

  override updateOnHide(): void {
    HomeTopBarControl.getInstance().resetCostItem()
  }

  /** Nothing lies under a page of home, so the anniversary, from which the player has come, is opened anew. */
  override hideScene(): void {
    go.homeTab(HomeTab.home, () => shownEvent(EventType.anniversary) && openEvent(EventType.anniversary))
  }
}
