import { word } from '@/globals/word'
import { UI_ViewActivityBlindBox } from '@/guicode/viewuicode/activity_blind_box'
import { type Cell, FloorBoard } from '@/modules/activity_lucky_star/FloorBoard'
import type { VoLuckyStarData } from '@/modules/activity_lucky_star/vos/VoLuckyStarData'
import { hasRedPoint, openEvent, shownEvent } from '@/modules/activitys/events'
import type { Gear } from '@/modules/activitys/gears'
import { playDrawSound } from '@/modules/activitys/kit/drawSounds'
import { showPurse } from '@/modules/activitys/kit/showCost'
import { AlertButtons, AlertControl } from '@/modules/alert/panel_normal_alert/AlertControl'
import { DropType } from '@/modules/item_datas/itemKinds'
import { single } from '@/utils/single'
import { blindBoxScenes } from '../scenes'
import { VoBlindBoxControl } from '../vos/VoBlindBoxControl'
import { FigureGetPageControl } from './FigureGetPageControl'

const ELF_SHOP = 10712
/** What the elf shop takes. */
const [magic, apples] = [70, 71].map(dropID => ({ dropType: DropType.item, dropID, dropNum: 0 }))

/** A shelf of closed boxes for each series. */
export class ActivityBlindBoxControl extends FloorBoard<UI_ViewActivityBlindBox> {
  static readonly getInstance = single(
    () => new ActivityBlindBoxControl(UI_ViewActivityBlindBox, blindBoxScenes.main),
  )

  private readonly boxes = VoBlindBoxControl.getInstance()
  protected override readonly shop = {
    open: () => this.openShop(),
    question: 'txt_blind_box_coin_not_enough',
  } as const

  protected gears(): Gear[] {
    return this.boxes.rechargeGreaIDData()
  }

  override initOnceWhenOnShow(): void {
    super.initOnceWhenOnShow()
    const { view } = this
    view.m_btn_my_gift.onClick(this, () => FigureGetPageControl.getInstance().openPageByType('all'))
    view.m_btn_elf_shop.onClick(this, () => openEvent(ELF_SHOP))
    this.redPoint(view.m_btn_my_gift, () => this.boxes.hasUnseen)
    this.redPoint(view.m_btn_elf_shop, () => hasRedPoint(ELF_SHOP))
    this.redPoint(view.m_btn_loader_add, () => this.gears().some(gear => gear.isFree && gear.leftNum))
  }

  protected override draw(): void {
    super.draw()
    const { view } = this
    const series = this.boxes.getAllActivityByClientType()
    view.c_activityNum.pageIf('several', series.length > 1)
    view.m_list_btn.fill(series, (tab, activity) => {
      tab.name = `series_${activity.m_atyID}`
      tab.title = word(activity.m_activityTableData.activityText)
      tab.setClick(this, () => {
        this.activity = activity
        this.redraw()
      })
    })
    view.m_list_btn.selectedIndex = series.indexOf(this.activity)
    view.c_elf_shop_show.pageIf('open', shownEvent(ELF_SHOP))
    showPurse(view.m_loader_magic, view.m_text_magic_num, magic)
    showPurse(view.m_loader_apple, view.m_text_god_apple, apples)
  }

  /** A box rattles before it opens. */
  protected override approach({ t_shake }: Cell): number {
    t_shake.play()
    playDrawSound('tick')
    return t_shake.duration
  }

  protected override afterDraw(before: VoLuckyStarData): void {
    const goOn = (): void => super.afterDraw(before)
    if (this.isOnStage && this.boxes.hasUnseen) FigureGetPageControl.getInstance().openPageByType('new', goOn)
    else goOn()
  }

  protected announce(): void {
    AlertControl.getInstance().alertOnlyText(word('blindbox_draw_tips'), AlertButtons.confirm)
  }
}
