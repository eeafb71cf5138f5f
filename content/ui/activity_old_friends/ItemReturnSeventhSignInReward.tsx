import { starPrize } from '../theme/starPrize'

export const ItemReturnSeventhSignInReward = starPrize(594)
