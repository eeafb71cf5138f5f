import { go } from '@/modules/utils/go'
import { openPartnerLevels } from './partnerWays'

export function plugIn(): void {
  go.partnerInfo = ({ baseData }) => openPartnerLevels(baseData.id)
}
