import { word } from '@/globals/word'
import { UI_ViewActivityBlindBox } from '@/guicode/viewuicode/activity_blind_box'
import { EventType } from '@/modules/activitys/EventType'
import { hasRedPoint, openEvent, shownEvent } from '@/modules/activitys/events'
import { showPurse } from '@/modules/activitys/kit/showCost'
import { DropType } from '@/modules/item_datas/itemKinds'
import { single } from '@/utils/single'
import { BoxBoard } from '../BoxBoard'
import { blindBoxScenes } from '../scenes'
import { FigureGetPageControl } from './FigureGetPageControl'

/** What the elf shop takes. */
const [magic, apples] = [70, 71].map(dropID => ({ dropType: DropType.item, dropID, dropNum: 0 }))

/** All series of boxes, the player's figures and the way to the elf shop. */
export class ActivityBlindBoxControl extends BoxBoard<UI_ViewActivityBlindBox> {
  static readonly getInstance = single(
    () => new ActivityBlindBoxControl(UI_ViewActivityBlindBox, blindBoxScenes.main),
  )

  override initOnceWhenOnShow(): void {
    super.initOnceWhenOnShow()
    const { view } = this
    view.m_btn_my_gift.onClick(this, () => FigureGetPageControl.getInstance().openPageByType('all'))
    view.m_btn_elf_shop.onClick(this, () => openEvent(EventType.elfShop))
    this.redPoint(view.m_btn_my_gift, () => this.boxes.hasUnseen)
    this.redPoint(view.m_btn_elf_shop, () => hasRedPoint(EventType.elfShop))
  }

  protected override draw(): void {
    super.draw()
    const { view } = this
    const series = this.boxes.getAllActivityByClientType()
    view.c_activityNum.pageIf('several', series.length > 1)
    view.m_list_btn.fill(series, (tab, activity) => {
      tab.width = Math.floor(view.m_list_btn.width / series.length) - view.m_list_btn.columnGap
      tab.name = `series_${activity.m_atyID}`
      tab.title = word(activity.m_activityTableData.activityText)
      tab.setClick(this, () => {
        this.activity = activity
        this.redraw()
      })
    })
    view.m_list_btn.selectedIndex = series.indexOf(this.activity)
    view.c_elf_shop_show.pageIf('open', shownEvent(EventType.elfShop))
    showPurse(view.m_loader_magic, view.m_text_magic_num, magic)
    showPurse(view.m_loader_apple, view.m_text_god_apple, apples)
  }
}
