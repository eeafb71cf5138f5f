import { endHooks } from '@/modules/battle/public_ui/endHooks'
import { go } from '@/modules/utils/go'
import { currentPartner, openPartnerLevels } from './partnerWays'

export function plugIn(): void {
  go.partnerInfo = ({ baseData }) => openPartnerLevels(baseData.id)
  endHooks.partner = () => {
    const partner = currentPartner()
    return partner && { name: partner.getName(), icon: partner.getIcon(true) }
  }
}
