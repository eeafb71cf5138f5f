import { AssetControl } from '@/common/assets/AssetControl'
import { pictureFiles } from '@/common/assets/pictureFiles'
import { serverSeconds } from '@/common/time/serverClock'
import { word } from '@/globals/word'
import type { WordKey } from '@/globals/words'
import { UI_ViewUnionFeastMain } from '@/guicode/viewuicode/game_union'
import { openRules } from '@/modules/activity_common_info/openInfo'
import { hint } from '@/modules/hint/hint'
import { SociatyDinnerTableDataUitls } from '@/modules/utils/guild'
import { single } from '@/utils/single'
import { TimeUtils } from '@/utils/TimeUtils'
import { guildScenes } from '../scenes'
import { FeastPanel } from './FeastPanel'
import { FEAST_RULES } from './feastRules'
import { clockText, rewardsLeftText } from './showFeast'
import { UnionFeastCreateTableControl } from './UnionFeastCreateTableControl'
import { UnionFeastRewardControl } from './UnionFeastRewardControl'
import { UnionFeastSettingControl } from './UnionFeastSettingControl'
import { UnionFeastTableControl } from './UnionFeastTableControl'
import { UnionFeastTableListControl } from './UnionFeastTableListControl'

const WEEK_DAYS = 7

/** The feast: its hours and the ways to a table, or the table at which the player sits. */
export class UnionFeastMainControl extends FeastPanel<UI_ViewUnionFeastMain> {
  static readonly getInstance = single(
    () => new UnionFeastMainControl(UI_ViewUnionFeastMain, guildScenes.feast),
  )

  declare private table: UnionFeastTableControl

  override initOnceWhenOnShow(): void {
    const { view } = this
    const hall = view.m_panel_main
    this.table = new UnionFeastTableControl(view.m_panel_table)
    view.m_btn_info.onClick(this, () => openRules(FEAST_RULES))
    hall.m_button_check.onClick(this, () => UnionFeastRewardControl.getInstance().scene.showScene())
    hall.m_btn_setting.onClick(this, this.openSetting)
    for (const button of [hall.m_btn_list, view.m_panel_table.m_btn_list])
      button.onClick(this, () => this.isOn() && UnionFeastTableListControl.getInstance().scene.showScene())
    hall.m_btn_create.onClick(
      this,
      () => this.isOn() && UnionFeastCreateTableControl.getInstance().scene.showScene(),
    )
  }

  override updateOnShow(): void {
    super.updateOnShow()
    this.watch(this.guilds, 'CHANGE_UNION_BASICDATA')
    this.keepFresh(this.sync)
    // Whoever sits down comes to a laid table.
    const kinds = SociatyDinnerTableDataUitls.tableMap.values
    AssetControl.getInstance().fetchAhead(
      pictureFiles(kinds.flatMap(({ icon_small, icon_big }) => [icon_small, icon_big])),
    )
  }

  override updateOnHide(): void {
    this.table.onClosed()
  }

  protected override draw(): void {
    const { view, feast } = this
    const hall = view.m_panel_main
    const days = feast.config.openWeekDay.map(day => word(`union_feast_word_day_${day}`))
    view.c_page.pageIf('table', feast.tableInfo)
    if (feast.tableInfo) this.table.onShown()
    else this.table.onClosed()
    hall.c_state.pageIf('open', feast.serverdata.isOpen && !feast.whyNoTable)
    hall.m_txt_days.text =
      days.length === WEEK_DAYS
        ? word('union_feast_word_every_day')
        : word('union_feast_word_info_day', days.join(' '))
    hall.m_btn_setting.grayed = !!this.whyFixed
    hall.c_hour.pageIf('set', this.guilds.may('setDinnerTime'))
    const hour = word('union_feast_word_set_open_time', clockText(feast.timeTableData))
    hall.m_btn_setting.title = hour
    hall.m_txt_hour.text = hour
    hall.m_txt_feast_value.text = word('union_feast_word_value', feast.serverdata.dinnerValue)
    hall.m_txt_times.text = rewardsLeftText()
    this.drawHours()
  }

  private drawHours(): void {
    const { m_txt_title: title, m_progressbar: bar } = this.view.m_panel_main
    const now = serverSeconds()
    const { hours, whyNoTable } = this.feast
    const isComing = !!hours && now < hours.begin
    const isRunning = !!hours && !isComing && now < hours.end
    const ended = (): void => {
      UnionFeastSettingControl.getInstance().hideScene()
      this.sync()
    }
    const format = TimeUtils.formater8
    this.countdown(title, isComing ? hours.begin : undefined, {
      word: 'union_feast_word_open_time_title',
      format,
      ended,
    })
    const invitation = whyNoTable ?? 'union_feast_word_info_running'
    if (isRunning && !whyNoTable) this.redrawAt(hours.late)
    if (!isComing)
      title.text = word(isRunning ? invitation : hours ? 'union_feast_ended' : 'union_feast_word_info_closed')
    bar.visible = isRunning
    bar.max = isRunning ? hours.end - hours.begin : 1
    this.countdown(bar.m_txt_num, isRunning ? hours.end : undefined, {
      word: 'union_feast_word_over',
      ended,
      format(left) {
        bar.value = left
        return TimeUtils.formater10(left)
      },
    })
  }

  private sync(): void {
    this.feast.requestSociatyDinnerSyncData()
  }

  private isOn(): boolean {
    if (!this.feast.serverdata.isOpen) hint('union_feast_not_open')
    return this.feast.serverdata.isOpen
  }

  private get whyFixed(): WordKey | undefined {
    const { memder, hasDiners } = this.feast.serverdata
    if (memder) return 'union_feast_word_daily_setting'
    if (!this.guilds.may('setDinnerTime')) return 'union_no_right'
    return hasDiners ? 'union_feast_time_late' : undefined
  }

  private openSetting(): void {
    if (this.whyFixed) hint(this.whyFixed, this.feast.serverdata.memder)
    else UnionFeastSettingControl.getInstance().scene.showScene()
  }
}
