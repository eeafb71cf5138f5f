/*
 * Shows a notice with a text handed in by the caller and two buttons. The request is kept in
 * fields, which `updateOnShow` copies to the view, so they must be set before the scene is shown.
 * Confirming hides the box and, if the game is over, goes on to `go.login` and `go.exit`.
 */
import { PanelControl } from '@/common/scene/PanelControl'
import { browser } from '@/engine/browser'
import { word } from '@/globals/word'
import { UI_ViewOfflineAlert } from '@/guicode/viewuicode/basic_component'
import { go } from '@/modules/utils/go'
import { single } from '@/utils/single'
import { alertScenes } from '../scenes'
import { openPublisherPanel } from './playTime'

/** Notices of the play-time rules. The second button leads to the check of the player's real name. */
export class OfflineAlertControl extends PanelControl<UI_ViewOfflineAlert> {
  static readonly getInstance = single(
    () => new OfflineAlertControl(UI_ViewOfflineAlert, alertScenes.offline),
  )

  private m_content = ''
  private isOverGame = false
  private m_button_type = 0

  /** `isOverGame`: once it is confirmed, the game is over for today. */
  showOfflineAlert(text: string, isOverGame: boolean, buttonType = 0): void {
    const isOpen = this.isOnStage
    this.m_content = text
    this.isOverGame = isOverGame
    this.m_button_type = buttonType
    this.scene.showScene()
    // A second notice may come while the first is still up. Whether the box stood open is read
    // before `showScene`, and if so the new text and button type are drawn by hand.
    if (isOpen) this.updateOnShow()
  }

  override initOnceWhenOnShow(): void {
    this.view.m_btn_ensure.onClick(this, this.confirm)
    this.view.m_btn_rewrite.onClick(this, this.checkName)
  }

  override updateOnShow(): void {
    const { view } = this
    view.m_btn_ensure.title = word('UI_describe_1')
    view.m_btn_rewrite.title = word('UI_describe_16')
    view.m_txt_warn.text = word('UI_describe_17')
    view.m_txt_content.text = this.m_content
    view.c_button_show.selectedIndex = this.m_button_type
  }

  private confirm(): void {
    this.hideScene()
    if (!this.isOverGame) return
    go.login()
    go.exit()
  }

  private checkName(): void {
    // On this path the box isn't hidden here.
    if (browser.isConchApp) {
      openPublisherPanel()
      return
    }
    this.hideScene()
    go.realName()
  }
}
