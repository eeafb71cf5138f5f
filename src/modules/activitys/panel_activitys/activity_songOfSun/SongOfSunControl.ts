import { word } from '@/globals/word'
import { UI_ViewSongOfSun } from '@/guicode/viewuicode/activity_songofsun'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { showItem } from '@/modules/panels/drops'
import { priceText } from '@/modules/recharge/priceText'
import { RechargeControl } from '@/modules/recharge/RechargeControl'
import { ActivityRechargeRondomChooseTableData } from '@/staticdata/activityRecharges'
import { RechargeTableData } from '@/staticdata/shop'
import { single } from '@/utils/single'
import { songOfSunScenes } from './scenes'
import { VoSongOfSunControl } from './vos/VoSongOfSunControl'

/** The prizes, and the button that buys one of them by chance. */
export class SongOfSunControl extends EventPage<UI_ViewSongOfSun> {
  static readonly getInstance = single(() => new SongOfSunControl(UI_ViewSongOfSun, songOfSunScenes.main))

  private readonly store = VoSongOfSunControl.getInstance()

  private get row(): ActivityRechargeRondomChooseTableData {
    return ActivityRechargeRondomChooseTableData.getData(this.activityID)!
  }

  override initOnceWhenOnShow(): void {
    this.view.m_btn_buy.onClick(this, () => {
      if (this.store.checkCanRecharge(this.activity)) RechargeControl.getInstance().buy(this.row.rechargeID)
    })
  }

  protected override draw(): void {
    const { view, store, row } = this
    const whyClosed = store.whyClosed(this.activity)
    const isOpen = !whyClosed
    view.c_allow_charge.pageIf('buying open', isOpen)
    view.m_txt_info.visible = isOpen
    view.m_txt_state.text = whyClosed || word('seven_day_prizes')
    if (isOpen) this.redrawAt(this.activity.endTime - row.limitTime)
    view.m_btn_buy.title = store.hasAll
      ? word('UI_describe_53')
      : priceText(RechargeTableData.getData(row.rechargeID)!.money)
    view.m_list_awards.fill(row.prize, (cell, prize, at) => {
      showItem(cell, prize)
      cell.c_get.pageIf('claimed', store.isTaken(at))
    })
  }
}
