import { OpeningScreen } from '@/common/opening/OpeningScreen'
import { PanelControl } from '@/common/scene/PanelControl'
import type { UI_ViewAgreementPrivacyInfo, UI_ViewPrivacyInfo } from '@/guicode/viewuicode/agreement_privacy'
import { PlatformSdkControl } from '@/modules/platform_sdk/PlatformSdkControl'
import { wantsWholeTexts } from './hosts'

/** One of the two whole texts: to be read, and on some hosts to be accepted at the start. */
export abstract class TextPanelControl<
  View extends UI_ViewAgreementPrivacyInfo | UI_ViewPrivacyInfo,
> extends PanelControl<View> {
  /** One of `Wording`. */
  protected abstract wording(): number
  /** It was accepted at the start. */
  protected abstract goOn(): void

  override initOnceWhenOnShow(): void {
    this.view.m_button_yes.onClick(this, this.accept)
    this.view.m_button_no.onClick(this, this.decline)
  }

  override updateOnShow(): void {
    const { c_state, m_txt_info } = this.view
    c_state.pageIf('asks during start-up', wantsWholeTexts() && !OpeningScreen.getInstance().isGone)
    m_txt_info.c_state.selectedIndex = this.wording()
    m_txt_info.scrollPane?.scrollToTop()
  }

  private get asks(): boolean {
    return this.view.c_state.page === 'asks during start-up'
  }

  private accept(): void {
    this.hideScene()
    if (this.asks) this.goOn()
  }

  private decline(): void {
    PlatformSdkControl.getInstance().exitMiniGame()
    // Where there is no way out, the player gets back to where they came from.
    if (!this.asks) this.hideScene()
  }
}
