import { showRedPoint } from '@/common/scene/showRedPoint'
import { word } from '@/globals/word'
import {
  type UI_ItemAnnEntry,
  UI_ViewAnniversaryCelebration,
} from '@/guicode/viewuicode/activity_anniversary_celebration'
import { ActivityElfShopInnerControl } from '@/modules/activity_anniversary_elfshop/ActivityElfShopInnerControl'
import { EventType } from '@/modules/activitys/EventType'
import { hasRedPoint, shownEvent } from '@/modules/activitys/events'
import { goodsOf } from '@/modules/activitys/goods'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { iconOf } from '@/modules/activitys/kit/showCost'
import { ItemType } from '@/modules/item_datas/itemKinds'
import { game } from '@/modules/utils/game'
import { ItemTableData } from '@/staticdata/items'
import { single } from '@/utils/single'
import { TimeUtils } from '@/utils/TimeUtils'
import { activityOf, ENTRIES, type Entry, hasEntryRedPoint, openEntry } from './entries'
import { anniversaryScenes } from './scenes'

/** The anniversary's hub: six of its events on one screen, and the way to the elf shop. */
export class AnnControl extends EventPage<UI_ViewAnniversaryCelebration> {
  static readonly getInstance = single(
    () => new AnnControl(UI_ViewAnniversaryCelebration, anniversaryScenes.hub),
  )

  override initOnceWhenOnShow(): void {
    const { m_btn_elf_shop: elfShop } = this.view
    this.redPoint(elfShop, () => hasRedPoint(EventType.elfShop))
    elfShop.onClick(this, () => {
      const shop = shownEvent(EventType.elfShop)
      if (shop) ActivityElfShopInnerControl.getInstance().showScene(shop)
    })
  }

  protected override draw(): void {
    const { view, activity } = this
    const [begin, end] = [activity.m_beginTime, activity.endTime].map(TimeUtils.formaterYYDDHHMM)
    view.m_txt_period.text = word('common_activity_time', begin, end)
    view.m_btn_elf_shop.visible = !!shownEvent(EventType.elfShop)
    for (const entry of ENTRIES) this.showEntry(view[`m_entry_${entry}`], entry)
    view.m_entry_annRecharge.visible = game.mayRecharge() || !!activityOf('annRecharge')
  }

  private showEntry(tile: UI_ItemAnnEntry, entry: Entry): void {
    const { row, endTime } = activityOf(entry) ?? {}
    const skin = entry === 'annSkinShop' && row && skinOf(row.id)
    tile.c_state.pageIf('open', row)
    tile.m_txt_period.text = row?.activityText ? word(row.activityText) : ''
    if (skin) tile.icon = iconOf(skin)
    this.countdown(tile.m_txt_time, Number.isFinite(endTime) ? endTime : undefined, {
      format: left => word('UI_describe_9') + TimeUtils.formaterTwoUnit(left),
    })
    showRedPoint(tile, hasEntryRedPoint(entry))
    tile.setClick(this, () => openEntry(entry))
  }
}

const skinOf = (shopID: number) =>
  goodsOf(shopID)
    .map(good => good.exchangeData.exchangeItem[0])
    .find(({ dropID }) => ItemTableData.getData(dropID)?.type === ItemType.heroSkin)
