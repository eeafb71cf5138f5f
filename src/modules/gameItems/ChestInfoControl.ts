import { TypeItemInfoButton } from '@/consts/TypeItemInfoButton'
import { tell } from '@/engine/Callback'
import { word } from '@/globals/word'
import { UI_ViewChestInfo } from '@/guicode/viewuicode/game_items'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { hasOrMayClaim } from '@/modules/item_datas/unclaimed'
import { VODropItemControl } from '@/modules/item_datas/VODropItemControl'
import type { VOItemBase } from '@/modules/item_datas/VOItemBase'
import { buyExchange } from '@/modules/mall/purchases'
import { VOExchangeControl } from '@/modules/mall/vo/VOExchangeControl'
import { ItemTableDataUtils } from '@/modules/utils/items'
import { setting } from '@/modules/utils/setting'
import type { ExchangeTableData } from '@/staticdata/events'
import { ItemTableData } from '@/staticdata/items'
import { DisplayUtils } from '@/utils/DisplayUtils'
import { single } from '@/utils/single'
import { BoxInfoControl, type Handler, type Many } from './BoxInfoControl'
import { seasonBonusOf, showChestDrops, showCost, showCosts, showRebate } from './chestViews'
import { chestScenes } from './scenes'

/** Over the buttons there is room for all that may be told of a chest: bonus, rebate, and how many are opened. */
const [MOST_LINES, LINE_HEIGHT] = [3, 40]

/** What a chest may hold, before it is claimed or bought. */
export class ChestInfoControl extends BoxInfoControl<UI_ViewChestInfo> {
  static readonly getInstance = single(() => new ChestInfoControl(UI_ViewChestInfo, chestScenes.info))

  private m_closeHandler: Handler
  private m_showTips = false

  showInfoScene(
    boxId: number,
    mode = 0,
    handler?: Handler,
    closeHandler?: Handler,
    cost?: VOItemBase | null,
    showTips = false,
    many?: Many,
  ): void {
    this.m_closeHandler = closeHandler
    this.m_showTips = showTips
    this.open({ m_boxId: boxId, m_type: mode, m_handler: handler, many, costs: cost ? [cost] : [] })
  }

  /** With several prices. */
  showInfoScene1(
    boxId: number,
    mode: number,
    handler: Handler,
    closeHandler: Handler,
    costs: readonly VOItemBase[],
  ): void {
    this.m_closeHandler = closeHandler
    this.m_showTips = false
    this.open({ m_boxId: boxId, m_type: mode, m_handler: handler, costs })
  }

  override initOnceWhenOnShow(): void {
    const { view } = this
    for (const button of [
      view.m_btn_confirm,
      view.m_btn_confirm1,
      view.m_btn_confirm_cost,
      view.m_btn_once,
      view.m_btn_confirm_cost1,
    ])
      button.onClick(this, this.confirm)
    view.m_btn_times.onClick(this, () => this.run(this.offer.many?.handler))
    for (const [index, button] of this.keyButtons.entries())
      button.onClick(this, () => buyExchange(this.m_keyBoxArr[index].id) && this.hideScene())
    view.m_btn_close.onClick(this, () => {
      const { m_closeHandler } = this
      this.m_closeHandler = undefined
      this.hideScene()
      tell('chest', m_closeHandler)
    })
  }

  protected override draw(): void {
    const { view, m_keyBoxArr: keyBoxes } = this
    const { m_boxId, m_type, m_handler, many, costs } = this.offer
    const bonus = seasonBonusOf(m_boxId)
    view.m_txt_name.text = ItemTableDataUtils.getName(m_boxId)
    view.m_loader_icon.url = ItemTableData.getData(m_boxId)?.icon ?? ''
    showChestDrops(m_boxId, view.m_list_money, view.m_list_info, view.m_item_preview)
    view.c_seasonAdd.pageIf('season bonus', bonus)
    view.m_loader_seasonAdd_icon.url = bonus?.seasonAddUrl ?? ''
    view.m_txt_seasonAdd.text = bonus ? word(bonus.seasonAddInfo) : ''
    showRebate(view, this.m_showTips ? m_boxId : 0)
    view.c_button_type.selectedIndex = m_type
    view.m_btn_confirm.title = word(
      m_handler && m_type === TypeItemInfoButton.TYPE_CONFIRM ? 'chest_claim' : 'common_ensure',
    )
    showCost(view.m_btn_confirm_cost, costs[0])
    showCost(view.m_btn_once, costs[0])
    showCost(view.m_btn_times, costs[0], many?.count)
    showCosts(view.m_btn_confirm_cost1, costs)
    const opensByKeys = keyBoxes.length > 0 && !m_handler
    view.c_boxType.page = opensByKeys ? 'key chest' : keyBoxes.length ? 'price or key' : 'chest'
    const counts = opensByKeys
      ? keyBoxes.map(({ exchangeItem }) => exchangeItem[0].dropNum)
      : [1, many?.count]
    view.c_many.pageIf('several', opensByKeys || many)
    view.m_txt_once.text = word('mall_open_times', counts[0])
    view.m_txt_times.text = word('mall_open_times', counts[1])
    for (const [index, { commonCost }] of keyBoxes.entries())
      showCost(this.keyButtons[index], VODropItemControl.getInstance().getVoItemByDropItem(commonCost[0]))
    const lines = [view.c_seasonAdd, view.c_show_reward_tips, view.c_many].filter(
      ({ selectedIndex }) => selectedIndex,
    )
    view.height = view.designHeight - (MOST_LINES - lines.length) * LINE_HEIGHT
    DisplayUtils.centerGObjectByStage(view)
  }

  private get keyButtons() {
    return [this.view.m_btn_confirm_cost_one, this.view.m_btn_confirm_cost_ten]
  }

  /**
   * The exchanges by which keys open one and ten of the chest, for whoever holds a key, or has one to claim. Who is about to
   * pay diamonds for one is offered the first.
   */
  private get m_keyBoxArr(): ExchangeTableData[] {
    const group = setting('key_box_exchange_group')
    const { m_boxId, m_handler, many, costs } = this.offer
    const isForDiamonds = !many && costs.length === 1 && costs[0].id === ItemId.diamond
    if (m_handler && !isForDiamonds) return []
    return VOExchangeControl.getInstance()
      .getExchangeGroupDataArray(group)
      .map(({ exchangeData }) => exchangeData)
      .filter(
        ({ exchangeItem: [chest], commonCost: [key] }) =>
          chest.dropID === m_boxId && hasOrMayClaim({ ...key, dropNum: 1 }),
      )
      .slice(0, m_handler ? 1 : undefined)
  }
}
