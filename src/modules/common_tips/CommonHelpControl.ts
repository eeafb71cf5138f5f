/*
 * Shows one text in a panel that adapts to its length. The two public methods differ only in the
 * page of the view they choose; both store key and page and then show the scene, and updateOnShow
 * fills the view from these fields.
 */
import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import type { Word } from '@/globals/words'
import { UI_ViewCommonHelp } from '@/guicode/viewuicode/game_common_tips'
import { fitToText } from '@/modules/panels/fitToText'
import { single } from '@/utils/single'
import { commonTipsScenes } from './scenes'

/** Shows a rule by the key of its word. */
export class CommonHelpControl extends PanelControl<UI_ViewCommonHelp> {
  static readonly getInstance = single(() => new CommonHelpControl(UI_ViewCommonHelp, commonTipsScenes.help))

  private m_str = ''
  private m_type = 0

  showCommonHelp<Key extends string>(wordKey: Word<Key>): void {
    this.open(wordKey, 0)
  }

  showCommonHelpType2<Key extends string>(wordKey: Word<Key>): void {
    this.open(wordKey, 1)
  }

  override initOnceWhenOnShow(): void {
    this.view.m_btn_i_know.onClick(this, this.hideScene)
  }

  override updateOnShow(): void {
    const { view } = this
    view.m_txt_content.text = word(this.m_str)
    view.c_type.selectedIndex = this.m_type
    // Has to come after the text is set, since the fit depends on it.
    fitToText(view, view.m_txt_content)
  }

  private open(wordKey: string, type: number): void {
    // Both fields are written before the scene is shown, because updateOnShow takes its input from
    // them.
    this.m_str = wordKey
    this.m_type = type
    this.scene.showScene()
  }
}
