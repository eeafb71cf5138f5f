import { privacyPolicy } from '../../agreements'
import { longText } from '../theme/agreements'

export const ViewPrivacyInfoText = longText('txt_privacy', {
  'QQ text': privacyPolicy.qq,
  'common text': privacyPolicy.common,
  'OPPO text': privacyPolicy.oppo,
})
