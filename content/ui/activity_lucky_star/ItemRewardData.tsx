import { hidingCell } from '../theme/drawBoards'
import { tile } from './art'

/** A star, and the prize behind it. */
export const ItemRewardData = hidingCell(tile('#5b55e6', 'star', 110))
