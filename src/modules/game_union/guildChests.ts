import type { Drop } from '@/modules/item_datas/itemKinds'
import { SociatySignInPrizeTableData } from '@/staticdata/guild'
import { VOUnionBoxControl } from './vo/VOUnionBoxControl'
import { VOUnionControl } from './vo/VOUnionControl'

/** In the chest that the members have filled today. */
export function signInPrizes(): readonly Drop[] {
  const { signInChest, unionSignInData } = VOUnionControl.getInstance()
  const chest = SociatySignInPrizeTableData.getData(unionSignInData?.currPrizeID ?? 0)
  return (signInChest === 'can be claimed' && chest?.prize) || []
}

/** The same, and those in the season's chests. */
export const chestPrizes = (): readonly Drop[] => [
  ...signInPrizes(),
  ...VOUnionBoxControl.getInstance().duePrizes,
]

/** On the pages behind the guild's name. */
export function hasDetailsNews(): boolean {
  const { unionApplyRedPoint, canSignIn } = VOUnionControl.getInstance()
  return unionApplyRedPoint || canSignIn || chestPrizes().length > 0
}
