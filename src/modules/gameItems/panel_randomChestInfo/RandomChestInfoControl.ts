import { TypeItemInfoButton } from '@/consts/TypeItemInfoButton'
import { word } from '@/globals/word'
import { type UI_ItemRandomChestReward, UI_ViewRandomChestInfo } from '@/guicode/viewuicode/game_items'
import { ItemType } from '@/modules/item_datas/itemKinds'
import type { VOItemBase } from '@/modules/item_datas/VOItemBase'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { showDrops, showItem } from '@/modules/panels/drops'
import { ItemTableDataUtils } from '@/modules/utils/items'
import { ItemChooseBoxTableData, ItemTableData } from '@/staticdata/items'
import { DisplayUtils } from '@/utils/DisplayUtils'
import { LogUtils } from '@/utils/LogUtils'
import { single } from '@/utils/single'
import { BoxInfoControl, type BoxOffer, type Handler } from '../BoxInfoControl'
import { showCost, showCosts, showRebate } from '../chestViews'
import { chestScenes } from '../scenes'
import { rewardsOfBox, type VoRandomChestReward } from '../vos/randomChestRewards'

const COLUMNS = 4
const ROW_HEIGHT = 178
/**
 * How many rows the panel has room for, and to how many it grows. These are no whole numbers: a row that is cut off tells that the
 * list goes on.
 */
const ROWS = { alone: [1.8, 3.3], aboveExcluded: [1.1, 2.3] } as const
/** Some of these last for a while only. */
const SKINS: readonly number[] = [ItemType.heroSkin, ItemType.mapSkin]

const isLastingSkin = ({ baseData }: VOItemBase): boolean =>
  !!baseData && SKINS.includes(baseData.type) && !baseData.expiryTime

/** What a random chest may hold and how likely each thing is, before it is claimed or bought. */
export class RandomChestInfoControl extends BoxInfoControl<UI_ViewRandomChestInfo> {
  static readonly getInstance = single(
    () => new RandomChestInfoControl(UI_ViewRandomChestInfo, chestScenes.randomInfo),
  )

  showRewardsInfo(
    boxId: number,
    mode = 0,
    handler?: Handler,
    _closeHandler?: Handler,
    cost?: VOItemBase | null,
  ): void {
    this.open({ m_boxId: boxId, m_type: mode, m_handler: handler, costs: cost ? [cost] : [] })
  }

  /** For a purchase; its prices decide the button. */
  showRewardsInfo1(
    boxId: number,
    _mode: number,
    handler: Handler,
    _closeHandler: Handler,
    costs: readonly VOItemBase[],
  ): void {
    const m_type = costs.length > 1 ? TypeItemInfoButton.TYPE_BUY_RANDOMBOX_1 : TypeItemInfoButton.TYPE_BUY
    this.open({ m_boxId: boxId, m_type, m_handler: handler, costs })
  }

  override initOnceWhenOnShow(): void {
    const { view } = this
    for (const button of [view.m_btn_confirm, view.m_btn_open, view.m_btn_buy, view.m_btn_buy1])
      button.onClick(this, this.confirm)
  }

  protected override open(offer: BoxOffer): void {
    if (ItemChooseBoxTableData.getData(offer.m_boxId)) super.open(offer)
    else LogUtils.warn(`ItemChooseBoxTableData m_boxId=${offer.m_boxId} 数据为空！！！`)
  }

  protected override draw(): void {
    const { view } = this
    const { m_boxId, m_type, m_handler, costs } = this.offer
    const box = ItemChooseBoxTableData.getData(m_boxId)!
    const rewards = rewardsOfBox(box, id => VOItemControl.getInstance().getCountByStaticId(id) > 0)
    view.m_txt_name.text = box.hideIcon ? '' : ItemTableDataUtils.getName(m_boxId)
    view.m_loader_icon.url = ItemTableData.getData(m_boxId)?.icon ?? ''
    view.m_txt_desc.text = word(box.desc, box.chooseNum)
    fitRows(view, rewards.length, box.disableItems.length ? ROWS.aboveExcluded : ROWS.alone)
    view.m_list_rewards.fill(rewards, (cell, reward) => {
      showReward(cell, reward)
      cell.c_rate.pageIf('rate shown', box.autoChoose && reward.rate > 0)
    })
    view.c_have_disable.pageIf('with excluded items', box.disableItems.length)
    showDrops(view.m_list_disable, box.disableItems)
    showRebate(view, m_boxId)
    view.c_button_type.selectedIndex = m_type
    view.m_btn_open.title = word(
      m_handler && m_type === TypeItemInfoButton.TYPE_CONFIRM ? 'chest_claim' : 'common_ensure',
    )
    showCost(view.m_btn_buy, costs[0])
    showCosts(view.m_btn_buy1, costs)
  }
}

function fitRows(
  view: UI_ViewRandomChestInfo,
  rewards: number,
  [room, most]: readonly [number, number],
): void {
  const rows = Math.min(Math.ceil(rewards / COLUMNS), most)
  view.height = view.designHeight + ROW_HEIGHT * Math.max(0, rows - room)
  DisplayUtils.centerGObjectByStage(view)
  view.m_list_rewards.height = ROW_HEIGHT * rows
}

function showReward(cell: UI_ItemRandomChestReward, { boxInfo, rate, isBarred }: VoRandomChestReward): void {
  const goods = showItem(cell, boxInfo)
  cell.m_txt_name.text = goods?.data.database.getName() ?? ''
  if (goods && isLastingSkin(goods.data.database)) {
    goods.setExpriy(true)
    goods.renderSelf.m_txt_expiry.text = word('common_forever')
  }
  cell.m_txt_rate.text = `${rate}%`
  cell.c_have.pageIf('not owned yet', isBarred)
}
