/*
 * Finds the rules row of an activity, keeps it with the values for its text, and shows the scene,
 * whose draw reads both fields. Both ways in end in `show`, which sets the fields before the scene
 * appears. Paragraph, icon, title picture and value are matched by their index alone, so their
 * lists must keep the same order.
 */
import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import type { WordKey } from '@/globals/words'
import { UI_ViewAcitivityCommonInfo } from '@/guicode/viewuicode/activity_common_info'
import { fitToList } from '@/modules/panels/fitToList'
import { ActivityCommonInfoTableDataUtils } from '@/modules/utils/activities'
import type { ActivityCommonInfoTableData } from '@/staticdata/activities'
import { LogUtils } from '@/utils/LogUtils'
import { single } from '@/utils/single'
import { eventInfoScenes } from './scenes'

/** Room below a paragraph's text, and the height of its title picture. */
const FOOT = 22
const TITLE_HEIGHT = 40
const MOST_HEIGHT = 960

/** The rules of an event, in paragraphs with a picture each. */
export class ActivityCommonInfoControl extends PanelControl<UI_ViewAcitivityCommonInfo> {
  static readonly getInstance = single(
    () => new ActivityCommonInfoControl(UI_ViewAcitivityCommonInfo, eventInfoScenes.rules),
  )

  /**
   * Has no value until the first `show`, so nothing may draw before it.
   */
  declare private rules: ActivityCommonInfoTableData
  private values: readonly unknown[] = []

  openScene(activityID: number, ...values: unknown[]): void {
    const rules = ActivityCommonInfoTableDataUtils.getDataByActivityID(activityID)
    if (!rules) return void LogUtils.error(`ActivityCommonInfoTableData has no row ${activityID}`)
    this.show(rules, values)
  }

  /** With other paragraphs beside the same pictures. */
  openWithWords(activityID: number, activityInfo: WordKey[]): void {
    // The row is spread into a new object, so the table's own row keeps its paragraphs. An unknown
    // activity shows nothing and, unlike in `openScene`, logs nothing.
    const rules = ActivityCommonInfoTableDataUtils.getDataByActivityID(activityID)
    if (rules) this.show({ ...rules, activityInfo }, [])
  }

  private show(rules: ActivityCommonInfoTableData, values: readonly unknown[]): void {
    this.rules = rules
    this.values = values
    this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    this.view.m_btn_confrim.onClick(this, this.hideScene)
  }

  protected override draw(): void {
    const { view, rules } = this
    view.m_loader_title.url = rules.activityNameUrl
    view.m_txt_title.visible = !rules.activityNameUrl
    view.m_list_info.fill(rules.activityInfo, (row, key, at) => {
      const { m_txt_info: text, m_loader_title: title } = row
      row.m_loader_icon.url = rules.activityIconUrl[at] ?? ''
      row.c_bottom.pageIf('last paragraph', at === rules.activityInfo.length - 1)
      title.url = rules.activityTitleUrl[at] ?? ''
      // The text goes in before the height is read below, since the row is sized by it. A
      // paragraph without a value gets an empty one.
      text.text = word(key, this.values[at] ?? '')
      text.y = title.y + (title.url ? TITLE_HEIGHT : 0)
      // With a title at y 10 the text starts at 50; if it is 100 high the row needs 50 + 100 + 22
      // = 172. A row designed taller than that keeps its own height.
      row.height = Math.max(row.designHeight, text.y + text.height + FOOT)
    })
    fitToList(view, view.m_list_info, MOST_HEIGHT)
  }
}
