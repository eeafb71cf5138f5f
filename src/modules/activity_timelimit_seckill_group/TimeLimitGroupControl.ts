import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import {
  type UI_ItemSeckillGiftNode,
  UI_ViewSeckillGiftGroup,
} from '@/guicode/viewuicode/activity_timelimit_seckill_new'
import type { UI_ItemGridRender } from '@/guicode/viewuicode/game_items'
import { asClock } from '@/modules/activity_timelimit_seckill/saleClock'
import { VoTimeLimitSeckillControl } from '@/modules/activity_timelimit_seckill/VoTimeLimitSeckillControl'
import { eventNews } from '@/modules/activitys/events'
import { stockText } from '@/modules/activitys/kit/packRow'
import { type Drop, ItemType } from '@/modules/item_datas/itemKinds'
import { VODropItemControl } from '@/modules/item_datas/VODropItemControl'
import { showItem } from '@/modules/panels/drops'
import { fitToList } from '@/modules/panels/fitToList'
import { priceText } from '@/modules/recharge/priceText'
import { RechargeControl } from '@/modules/recharge/RechargeControl'
import { go } from '@/modules/utils/go'
import { RechargeTableData } from '@/staticdata/shop'
import { single } from '@/utils/single'
import { flashSaleScenes } from './scenes'
import { VoTimeLimitGroupControl, type VoTimeLimitGroupData } from './VoTimeLimitGroupControl'

/** The offers that end soon: all of them, or as a greeting only the new ones. */
export class TimeLimitGroupControl extends PanelControl<UI_ViewSeckillGiftGroup> {
  static readonly getInstance = single(
    () => new TimeLimitGroupControl(UI_ViewSeckillGiftGroup, flashSaleScenes.main),
  )

  private readonly store = VoTimeLimitGroupControl.getInstance()
  /** In a greeting: the names of the entries that were new when it opened. */
  private greeting: readonly string[] | undefined
  /** By entry: the product to which the player has turned. Others may come and end meanwhile. */
  private readonly chosen = new Map<string, number>()

  openScene(asGreeting: boolean): void {
    this.greeting = asGreeting ? this.store.getPopupGiftData().map(({ name }) => name) : undefined
    this.scene.showScene()
  }

  override updateOnShow(): void {
    this.watch(eventNews, 'EVENT_NEWS')
    this.chosen.clear()
  }

  override updateOnHide(): void {
    if (this.greeting) go.nextPopUp()
  }

  protected override draw(): void {
    const { view, store, greeting } = this
    const entries = store.m_GroupData.filter(({ name }) => greeting?.includes(name) ?? true)
    if (!entries.length) return void this.hideScene()
    view.m_list_gift.fill(entries, (cell, entry) => this.showEntry(cell, entry))
    fitToList(view, view.m_list_gift)
    for (const { clientID } of entries)
      VoTimeLimitSeckillControl.getInstance().refreshFirstShowSeckill(clientID)
  }

  private showEntry(cell: UI_ItemSeckillGiftNode, { name, offers }: VoTimeLimitGroupData): void {
    const offer = offers.find(({ rechargeID }) => rechargeID === this.chosen.get(name)) ?? offers[0]
    const at = offers.indexOf(offer)
    const product = RechargeTableData.getData(offer.rechargeID)!
    cell.name = name
    cell.c_bg_type.page = offer.look
    cell.m_loader_gift_type.url = offer.icon
    cell.m_txt_title.text = word(product.name)
    cell.m_txt_buy_num.text = stockText(offer.left, offer.most)
    cell.m_txt_original_price.text = priceText(product.original_cost)
    cell.m_loader_bargain.url = product.special_label
    cell.m_btn_buy.title = priceText(product.money)
    const buy = (): void => void RechargeControl.getInstance().buy(product.id)
    cell.m_btn_buy.setClick(cell, buy)
    cell.m_btn_next.title = `${at + 1}/${offers.length} >`
    cell.m_btn_next.visible = offers.length > 1
    cell.m_btn_next.setClick(cell, () => {
      this.chosen.set(name, offers[(at + 1) % offers.length].rechargeID)
      this.redraw()
    })
    cell.m_list_reward.fill(product.prize, (slot, drop) => showReward(slot, drop, buy))
    this.countdown(cell.m_txt_time, offer.refreshTime, { format: asClock, ended: () => this.redraw() })
  }
}

/** A tap on a chest tells what it may hold, and one on any other item buys the pack. */
function showReward(slot: UI_ItemGridRender, drop: Drop, buy: () => void): void {
  const item = VODropItemControl.getInstance().getVoItemByDropItem(drop)
  const type = item?.baseData?.type
  const isChest = type === ItemType.chest || type === ItemType.randomChest
  showItem(slot, drop, isChest)
  slot.setClick(slot, () => !isChest && !item?.isVirtualItem && buy())
}
