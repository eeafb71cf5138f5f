import { tile } from '../activity_lucky_star/art'
import { hidingCell } from '../theme/drawBoards'

/** A crate, and the prize in it. */
export const ItemTrainCell = hidingCell(tile('#d9963f', 'bullseye', 116))
