import { lookCell } from '../theme/looks'

/** A map skin: the whole board, as large as its card. */
export const ItemRoleBoard = lookCell(300, 232, 10)
