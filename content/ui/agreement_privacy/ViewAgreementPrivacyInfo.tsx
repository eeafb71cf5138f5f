import { textPanel } from '../theme/agreements'
import { ViewAgreementPrivacyInfoText } from './ViewAgreementPrivacyInfoText'

export const ViewAgreementPrivacyInfo = textPanel(
  ['用户协议', 'User Agreement'],
  ViewAgreementPrivacyInfoText,
)
