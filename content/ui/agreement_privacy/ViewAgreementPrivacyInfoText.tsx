import { userAgreement } from '../../agreements'
import { longText } from '../theme/agreements'

export const ViewAgreementPrivacyInfoText = longText('txt_agreement', {
  'QQ text': userAgreement.qq,
  'common text': userAgreement.common,
})
