import { passPanel } from '../theme/passes'

/** Sells the pass of a track without super levels. */
export const ViewThemeBoxBuyVip = passPanel(620, false)
