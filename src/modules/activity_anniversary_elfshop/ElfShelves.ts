import { TypeItemInfoButton } from '@/consts/TypeItemInfoButton'
import { word } from '@/globals/word'
import type {
  UI_ItemElfShelves,
  UI_ItemElfShopGoods,
} from '@/guicode/viewuicode/activity_anniversary_elfshop'
import { VideoAdControl, watchAd } from '@/modules/Advert/VideoAdControl'
import { VideoPlace } from '@/modules/Advert/VideoPlace'
import type { EventPage } from '@/modules/activitys/kit/EventPage'
import { iconOf, showCost } from '@/modules/activitys/kit/showCost'
import { withChestInfo, withRandomChestInfo } from '@/modules/gameItems/chests'
import { hint } from '@/modules/hint/hint'
import { type Drop, DropType, ItemId, ItemType } from '@/modules/item_datas/itemKinds'
import { openMallBuy } from '@/modules/mall/mallWays'
import { canPay } from '@/modules/mall/purchases'
import { itemOfDrop } from '@/modules/mall/shelves/wares'
import { showItem } from '@/modules/panels/drops'
import { PartControl } from '@/modules/panels/PartControl'
import { type PTCL_T_Activity_RandShop_Item, SendActivity } from '@/modules/protocol/activity'
import { holds } from '@/modules/utils/owned'
import { setting } from '@/modules/utils/setting'
import { ActivityRandShopPrizeTableData, ActivityRandShopTableData } from '@/staticdata/activityLayers'
import { PatrolShowBoxTableData } from '@/staticdata/minigames'
import type { Component } from '@/uikit/Component'
import { ActivityElfShopHelpControl } from './ActivityElfShopHelpControl'
import { ShopType } from './elfShopKinds'
import { VoActivityElfShopControl } from './VoActivityElfShopControl'

const TOP_LEVEL_EXP = 999999999

/** All that both pages of the elf shop show: its level, its goods and its refreshes. */
export class ElfShelves extends PartControl<UI_ItemElfShelves> {
  private readonly store = VoActivityElfShopControl.getInstance()

  constructor(
    view: UI_ItemElfShelves,
    private readonly page: EventPage<Component>,
  ) {
    super(view)
  }

  override initOnceWhenOnShow(): void {
    const { view } = this
    for (const button of [view.m_btn_refresh, view.m_btn_refresh_1]) button.onClick(this, this.refresh)
    view.m_btn_levels.onClick(this, () =>
      ActivityElfShopHelpControl.getInstance().showScene(this.page.activity),
    )
  }

  override updateOnShow(): void {
    this.watch(VideoAdControl.getInstance(), 'VIDEO_CHANGE')
  }

  protected override draw(): void {
    const { view, store } = this
    const top = store.getShopIDByType(ShopType.recommended).at(0)
    view.m_ite_top_reward.visible = !!top
    if (top) this.showGoods(view.m_ite_top_reward, top, ShopType.recommended, 1)
    view.m_list_reward.fill(store.getShopIDByType(ShopType.normal), (cell, goods, at) => {
      cell.name = `goods_${at + 1}`
      this.showGoods(cell, goods, ShopType.normal, at + 1)
    })
    this.showLevel()
    this.setRefreshBtn()
  }

  private showLevel(): void {
    const { view } = this
    const { level, experience } = this.store
    if (!level) return
    view.m_txt_shop_lv.text = word('elf_shop_level', level.id)
    view.m_progress_shop_lv.max = level.expMax - level.exp
    view.m_progress_shop_lv.value = experience - level.exp
    view.c_is_max_lv.pageIf('top level', level.expMax === TOP_LEVEL_EXP)
  }

  // --- goods ---

  private showGoods(
    cell: UI_ItemElfShopGoods,
    goods: PTCL_T_Activity_RandShop_Item,
    type: number,
    pos: number,
  ): void {
    const { prize, cost } = ActivityRandShopPrizeTableData.getData(goods.shopID)!
    const { activityID } = this.page
    const buy = (): void => {
      // The request names only a place, and midnight may have put other goods there while the player was asked.
      if (this.store.getShopIDByType(type)[pos - 1]?.shopID !== goods.shopID) hint('mall_restocked')
      else if (canPay(cost)) SendActivity.__cs__p_activity_randshopbuy({ activityID, pos, type })
    }
    showItem(cell, prize[0], false)
    cell.c_state.pageIf('bought', goods.isReceive)
    cell.m_list_cost.fill(cost, (price, drop) => {
      price.m_loader_icon.url = iconOf(drop)
      price.m_txt_count.text = drop.dropNum
      price.c_enough.pageIf('lacking', !holds(drop))
    })
    cell.setClick(this, () => (goods.isReceive ? hint('UI_describe_305') : confirm(prize[0], cost, buy)))
  }

  // --- refreshes ---

  /** A day's first refreshes are paid, the others are had for a video, if the host has any. */
  private get refreshes(): { isPaid: boolean; left: number; most: number } {
    const all = ActivityRandShopTableData.getData(this.page.activityID)?.dayRefreshNum ?? 0
    const videos = setting('elfshop_advert_refresh_count')
    const left = all - this.store.refreshesUsed
    return left > videos || !VideoAdControl.getInstance().isOffered
      ? { isPaid: true, left: Math.max(0, left - videos), most: all - videos }
      : { isPaid: false, left, most: videos }
  }

  private get refreshCost(): Drop {
    return {
      dropType: DropType.item,
      dropID: ItemId.diamond,
      dropNum: this.page.activity.m_activityTableData.param1,
    }
  }

  private setRefreshBtn(): void {
    const { view } = this
    const { isPaid, left, most } = this.refreshes
    view.c_refresh.pageIf('paid', isPaid)
    view.m_txt_number_of_times.text = word('button_times_left', word('elf_shop_refresh'), left, most)
    view.m_btn_refresh.grayed = view.m_btn_refresh_1.grayed = !left
    showCost(view.m_btn_refresh, this.refreshCost)
  }

  private refresh(): void {
    const { isPaid, left } = this.refreshes
    const { activityID } = this.page
    const send = (): void => SendActivity.__cs__p_activity_randshoprefresh({ activityID })
    if (left < 1) hint('common_prompt_refresh_max')
    else if (!isPaid) watchAd(VideoPlace.elfShopRefresh, send)
    else if (canPay([this.refreshCost])) send()
  }
}

/** Shows goods with all their prices; a box also shows what it may hold. */
function confirm(goods: Drop, cost: readonly Drop[], buy: () => void): void {
  const item = itemOfDrop(goods)
  const prices = cost.flatMap(drop => itemOfDrop(drop) ?? [])
  const type = item?.baseData?.type
  if (type === ItemType.chest && !PatrolShowBoxTableData.getData(goods.dropID))
    withChestInfo(panel =>
      panel.showInfoScene1(goods.dropID, TypeItemInfoButton.TYPE_BUY_BOX_1, buy, undefined, prices),
    )
  else if (type === ItemType.randomChest)
    withRandomChestInfo(panel =>
      panel.showRewardsInfo1(goods.dropID, TypeItemInfoButton.TYPE_BUY_RANDOMBOX_1, buy, undefined, prices),
    )
  else if (item) openMallBuy(item, cost, buy)
}
