import { starPrize } from '../theme/starPrize'

export const ItemSignInLastGift = starPrize(594)
