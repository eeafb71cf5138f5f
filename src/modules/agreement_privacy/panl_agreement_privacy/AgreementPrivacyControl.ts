import { PanelControl } from '@/common/scene/PanelControl'
import { UI_ViewAgreementPrivacy } from '@/guicode/viewuicode/agreement_privacy'
import { single } from '@/utils/single'
import { decline, wording } from '../hosts'
import { PrivacyControl } from '../panel_privacy/PrivacyControl'
import { AgreementPrivacyInfoControl } from '../panl_agreement/AgreementPrivacyInfoControl'
import { agreementScenes } from '../scenes'

/** The first prompt: the user agreement. */
export class AgreementPrivacyControl extends PanelControl<UI_ViewAgreementPrivacy> {
  static readonly getInstance = single(
    () => new AgreementPrivacyControl(UI_ViewAgreementPrivacy, agreementScenes.agreement),
  )

  override initOnceWhenOnShow(): void {
    const { view } = this
    view.m_button_agreement_info.onClick(this, () =>
      AgreementPrivacyInfoControl.getInstance().scene.showScene(),
    )
    view.m_button_yes.onClick(this, () => {
      this.hideScene()
      PrivacyControl.getInstance().scene.showScene()
    })
    view.m_button_no.onClick(this, () => {
      this.hideScene()
      decline()
    })
  }

  override updateOnShow(): void {
    this.view.c_state.selectedIndex = wording()
  }
}
