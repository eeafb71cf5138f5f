/*
 * Lists either the withdrawals or the packets won, depending on the chosen tab. The tab keys are
 * also the field names in the stored cash info, so the current tab picks its list directly;
 * renaming one side means renaming the other.
 */
import { word } from '@/globals/word'
import { UI_ViewRedPacketDetailed } from '@/guicode/viewuicode/activity_qq_new_year'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { Tabs } from '@/modules/panels/Tabs'
import { DateUtils } from '@/utils/DateUtils'
import { single } from '@/utils/single'
import { newYearScenes } from '../scenes'
import { VoQQNewYearControl } from '../VoQQNewYearControl'

/** The withdrawals that were made, and the packets that were won. */
export class RedPacketDetailedControl extends EventPage<UI_ViewRedPacketDetailed> {
  static readonly getInstance = single(
    () => new RedPacketDetailedControl(UI_ViewRedPacketDetailed, newYearScenes.details),
  )

  /**
   * This states only the type. The value is set in initOnceWhenOnShow, which has to run before
   * draw reads the current tab.
   */
  declare private tabs: Tabs<'cashOutData' | 'achieveData'>

  override initOnceWhenOnShow(): void {
    const { view } = this
    this.tabs = new Tabs(this, {
      cashOutData: { button: view.m_tab_0 },
      achieveData: { button: view.m_tab_1 },
    })
  }

  protected override draw(): void {
    const { view } = this
    const entries = VoQQNewYearControl.getInstance().role.newYearCashInfo?.[this.tabs.current].data ?? []
    view.c_is_data.pageIf('entries', entries.length)
    view.m_list_entries.fill(entries, (row, { title, amt, createTime }) => {
      row.m_txt_title.text = word(title)
      row.m_txt_money.text = amt / 100
      // The server's time is in seconds, while the formatter gets milliseconds.
      row.m_txt_time.text = DateUtils.formater(createTime * 1000, word('qq_new_year_date'))
    })
  }
}
