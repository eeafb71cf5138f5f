import { serverSeconds } from '@/common/time/serverClock'
import { UI_ViewUnionFeastSetting } from '@/guicode/viewuicode/game_union'
import { hint } from '@/modules/hint/hint'
import { MeControl } from '@/modules/me_data/MeControl'
import { SendSociaty } from '@/modules/protocol/sociaty'
import { SociatyDinnerTableDataUitls } from '@/modules/utils/guild'
import { single } from '@/utils/single'
import { guildScenes } from '../scenes'
import { FeastPanel } from './FeastPanel'
import { feastHours } from './feastRules'
import { clockText } from './showFeast'

/** Chooses when the feast begins. A time that has passed lets today's begin at once. */
export class UnionFeastSettingControl extends FeastPanel<UI_ViewUnionFeastSetting> {
  static readonly getInstance = single(
    () => new UnionFeastSettingControl(UI_ViewUnionFeastSetting, guildScenes.feastTime),
  )

  private timeId = 0

  override initOnceWhenOnShow(): void {
    this.view.m_btn_confirm.onClick(this, () => {
      // The day's one change isn't spent on the time that holds already.
      if (this.timeId === this.feast.timeTableData.id) this.hideScene()
      else SendSociaty.__cs__p_sociaty_dinner_setbegintime({ timeId: this.timeId })
    })
  }

  override updateOnShow(): void {
    super.updateOnShow()
    this.timeId = this.feast.timeTableData.id
    this.hear(this.feast, 'FEAST_TIME_SET', this.hideScene)
  }

  protected override draw(): void {
    const { memder } = this.feast.serverdata
    if (memder) {
      // Somebody has set the feast already: this player, or another officer who was quicker.
      if (memder !== MeControl.getInstance().voRole.playName) hint('union_feast_word_daily_setting', memder)
      this.hideScene()
      return
    }
    const now = serverSeconds()
    this.view.m_list_time.fill(SociatyDinnerTableDataUitls.timeMap.values, (cell, time) => {
      const hours = feastHours(this.feast.config, time, now)
      cell.title = clockText(time)
      cell.c_note.page = hours && hours.begin <= now ? 'at once' : time.isDefault ? 'default' : 'none'
      cell.c_chosen.pageIf('chosen', time.id === this.timeId)
      cell.setClick(cell, () => {
        this.timeId = time.id
        this.redraw()
      })
    })
  }
}
