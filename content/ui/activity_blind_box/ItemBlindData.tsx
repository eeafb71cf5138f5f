import { tile } from '../activity_lucky_star/art'
import { hidingCell } from '../theme/drawBoards'

/** A closed box, and what comes out of it. */
export const ItemBlindData = hidingCell(tile('#ff8fc2', 'wrapped-gift', 140))
