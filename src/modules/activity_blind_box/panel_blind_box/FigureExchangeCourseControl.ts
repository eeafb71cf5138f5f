import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import { UI_ViewBlindBoxCourse } from '@/guicode/viewuicode/activity_blind_box'
import { single } from '@/utils/single'
import { blindBoxScenes } from '../scenes'

const STEPS = ['figure_exchange_content0', 'figure_exchange_content1', 'figure_exchange_content2'] as const

/** How a code becomes a figure, step by step. */
export class FigureExchangeCourseControl extends PanelControl<UI_ViewBlindBoxCourse> {
  static readonly getInstance = single(
    () => new FigureExchangeCourseControl(UI_ViewBlindBoxCourse, blindBoxScenes.course),
  )

  protected override draw(): void {
    this.view.m_item_list.fill(STEPS.map(step => word(step)).filter(Boolean), (row, text, at) => {
      row.c_show_icon.selectedIndex = at
      row.m_txt_step.text = at + 1
      row.m_txt_info.text = text
    })
  }
}
