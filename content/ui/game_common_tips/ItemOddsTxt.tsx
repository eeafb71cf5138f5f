import { oddsLine } from '../theme/odds'

/** One line of the odds page. */
export const ItemOddsTxt = oddsLine()
