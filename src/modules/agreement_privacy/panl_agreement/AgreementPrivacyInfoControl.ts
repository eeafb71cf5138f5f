import { UI_ViewAgreementPrivacyInfo } from '@/guicode/viewuicode/agreement_privacy'
import { single } from '@/utils/single'
import { wording } from '../hosts'
import { PrivacyInfoControl } from '../panel_privacy_info/PrivacyInfoControl'
import { agreementScenes } from '../scenes'
import { TextPanelControl } from '../TextPanelControl'

/** The whole user agreement. */
export class AgreementPrivacyInfoControl extends TextPanelControl<UI_ViewAgreementPrivacyInfo> {
  static readonly getInstance = single(
    () => new AgreementPrivacyInfoControl(UI_ViewAgreementPrivacyInfo, agreementScenes.agreementText),
  )

  protected wording(): number {
    return wording()
  }

  protected goOn(): void {
    PrivacyInfoControl.getInstance().scene.showScene()
  }
}
