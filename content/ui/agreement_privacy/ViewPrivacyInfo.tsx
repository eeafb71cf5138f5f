import { textPanel } from '../theme/agreements'
import { ViewPrivacyInfoText } from './ViewPrivacyInfoText'

export const ViewPrivacyInfo = textPanel(['隐私政策', 'Privacy Policy'], ViewPrivacyInfoText)
