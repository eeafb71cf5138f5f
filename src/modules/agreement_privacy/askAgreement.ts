import { wantsWholeTexts } from './hosts'
import { AgreementPrivacyInfoControl } from './panl_agreement/AgreementPrivacyInfoControl'
import { AgreementPrivacyControl } from './panl_agreement_privacy/AgreementPrivacyControl'

/** Asks for the user agreement, and then for the privacy policy. The game goes on when both are accepted. */
export function askAgreement(): void {
  const first = wantsWholeTexts() ? AgreementPrivacyInfoControl : AgreementPrivacyControl
  first.getInstance().scene.showScene()
}
