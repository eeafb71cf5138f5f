import { word } from '@/globals/word'
import { UI_ViewOpenBoxRebate } from '@/guicode/viewuicode/activity_openbox_rebate'
import { OddsOf, openOdds } from '@/modules/activity_common_info/openInfo'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { openMall } from '@/modules/mall/mallWays'
import { ShelfId } from '@/modules/mall/ShelfId'
import { showItem } from '@/modules/panels/drops'
import { ItemTableData } from '@/staticdata/items'
import { single } from '@/utils/single'
import { boxRebateScenes } from './scenes'
import { VoOpenBoxRebateControl } from './VoOpenBoxRebateControl'

/** How far the next rebate is, and those that wait. */
export class OpenBoxRebateControl extends EventPage<UI_ViewOpenBoxRebate> {
  static readonly getInstance = single(
    () => new OpenBoxRebateControl(UI_ViewOpenBoxRebate, boxRebateScenes.main),
  )

  private readonly store = VoOpenBoxRebateControl.getInstance()

  override initOnceWhenOnShow(): void {
    this.view.m_btn_help.onClick(this, () => openOdds(OddsOf.rebateCards))
    this.view.m_btn_receive.onClick(this, () => this.store.requestReceiveTotalGivePrize())
    this.view.m_btn_buy.onClick(this, () => {
      this.hideScene()
      openMall(ShelfId.bigChest)
    })
  }

  protected override draw(): void {
    const { view } = this
    const rebate = this.store.currentActivity
    if (!rebate) return
    const { m_cfgData: row, num, ready, boxIDs } = rebate
    const box = ItemTableData.getData(boxIDs[0])!
    view.c_receive.pageIf('ready', ready)
    view.m_txt_info.text = word('box_rebate_rule', row.num, word(box.name_word))
    view.m_txt_batch.text = `x${row.num}`
    view.m_loader_box.url = box.icon
    view.m_bar_count.max = row.num
    view.m_bar_count.value = num % row.num
    view.m_btn_receive.title = word('box_rebate_claim', ready)
    showItem(view.m_item_prize, row.prize[0])
  }
}
