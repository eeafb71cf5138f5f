import { oddsLine } from '../theme/odds'

export const ItemExtractTxt = oddsLine()
