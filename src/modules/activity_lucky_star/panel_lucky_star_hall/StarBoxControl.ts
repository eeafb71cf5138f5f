import { word } from '@/globals/word'
import { UI_ViewChooseBox } from '@/guicode/viewuicode/game_items'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { showOption } from '@/modules/gameItems/showOption'
import { hint } from '@/modules/hint/hint'
import { canPay } from '@/modules/mall/purchases'
import { fitToList } from '@/modules/panels/fitToList'
import { SendLuckyStar } from '@/modules/protocol/luckystar'
import { holds, ownedOf } from '@/modules/utils/owned'
import { all } from '@/modules/utils/shapes'
import { ActivityLayerPosLuckDrawChooseBoxTableData } from '@/staticdata/activityLayers'
import { ItemTableData } from '@/staticdata/items'
import { single } from '@/utils/single'
import { luckyStarScenes } from '../scenes'
import { getSelectPool } from '../vos/starBox'

/** One prize of the player's choice for enough stars. With fewer it can be looked into. */
export class StarBoxControl extends EventPage<UI_ViewChooseBox> {
  static readonly getInstance = single(() => new StarBoxControl(UI_ViewChooseBox, luckyStarScenes.starBox))

  private chosen = 0

  private get box(): ActivityLayerPosLuckDrawChooseBoxTableData {
    return ActivityLayerPosLuckDrawChooseBoxTableData.getData(this.activityID)!
  }

  override initOnceWhenOnShow(): void {
    this.view.m_btn_confirm.onClick(this, this.take)
  }

  override updateOnShow(): void {
    this.chosen = 0
  }

  protected override draw(): void {
    const { view, box } = this
    const [stars] = box.cost
    view.m_txt_name.text = word('lucky_star_box')
    view.m_txt_desc.text = `${word('chest_choose', 1)}  (${ownedOf(stars)}/${stars.dropNum})`
    view.m_btn_confirm.grayed = !this.chosen || !holds(stars)
    view.m_list_options.fill(getSelectPool(box, all(ItemTableData)), (cell, prize) => {
      cell.name = `prize_${prize.dropID}`
      showOption(cell, prize, prize.dropID === this.chosen, () => {
        this.chosen = prize.dropID
        this.redraw()
      })
    })
    fitToList(view, view.m_list_options)
  }

  private take(): void {
    if (!canPay(this.box.cost)) return
    if (!this.chosen) return void hint('chest_choose', 1)
    SendLuckyStar.__cs__p_activity_layerposluckdrawchooseprize({
      activityID: this.activityID,
      prizeID: this.chosen,
    })
    this.hideScene()
  }
}
