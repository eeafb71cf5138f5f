import type { Drop } from '@/modules/item_datas/itemKinds'
import { SociatySignInPrizeTableData } from '@/staticdata/guild'
import { VOUnionBoxControl } from './vo/VOUnionBoxControl'
import { VOUnionControl } from './vo/VOUnionControl'

/** In the chests that the members have filled together: the day's and the season's. */
export function chestPrizes(): readonly Drop[] {
  const { signInChest, unionSignInData } = VOUnionControl.getInstance()
  const ofDay =
    signInChest === 'can be claimed' &&
    SociatySignInPrizeTableData.getData(unionSignInData?.currPrizeID ?? 0)?.prize
  return [...(ofDay || []), ...VOUnionBoxControl.getInstance().duePrizes]
}

/** On the pages behind the guild's name. */
export function hasDetailsNews(): boolean {
  const { unionApplyRedPoint, canSignIn } = VOUnionControl.getInstance()
  return unionApplyRedPoint || canSignIn || chestPrizes().length > 0
}
