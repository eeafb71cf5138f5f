import { passPanel } from '../theme/passes'

/** Sells the season pass and the super pass. */
export const ViewThemeBoxBuyNewVip = passPanel(870, true)
