/*
 * Keeps what the caller asks for in fields, then fills the dialog from them when the scene is
 * shown. The fields are set before `showScene`, because `updateOnShow` takes no arguments and
 * reads them from there. The instance is shared, so each new call replaces the whole request,
 * defaults included.
 */
import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import type { Word } from '@/globals/words'
import { UI_ViewCommonSlideHelp } from '@/guicode/viewuicode/game_common_tips'
import { fitToText } from '@/modules/panels/fitToText'
import { single } from '@/utils/single'
import { commonTipsScenes } from './scenes'

/** Shows a long rule by the key of its word. */
export class CommonSlideHelpControl extends PanelControl<UI_ViewCommonSlideHelp> {
  static readonly getInstance = single(
    () => new CommonSlideHelpControl(UI_ViewCommonSlideHelp, commonTipsScenes.slideHelp),
  )

  private m_strInfo = ''
  private m_tital_state = 0
  private m_resetPoint = true

  /** `resetPoint`: the text begins at its top again, else where the player left it. */
  openCommonHelpView<Key extends string>(wordKey: Word<Key>, titleState = 0, resetPoint = true): void {
    this.m_strInfo = wordKey
    this.m_tital_state = titleState
    this.m_resetPoint = resetPoint
    this.scene.showScene()
  }

  override updateOnShow(): void {
    const { view } = this
    view.m_txt_content.m_txt_msg.text = word(this.m_strInfo)
    // Without a reset the scroll position is not touched here. A field without a scroll pane is
    // passed over.
    if (this.m_resetPoint) view.m_txt_content.scrollPane?.scrollToTop()
    view.c_show_tital.selectedIndex = this.m_tital_state
    fitToText(view, view.m_txt_content.m_txt_msg, view.m_txt_content)
  }
}
