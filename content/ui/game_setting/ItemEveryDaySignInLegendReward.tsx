import { starPrize } from '../theme/starPrize'

export const ItemEveryDaySignInLegendReward = starPrize(528)
