import { oddsLine } from '../theme/odds'

/** One line of the odds page for the rune draws. */
export const ItemExtractTxt = oddsLine()
