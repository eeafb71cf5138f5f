import { lookCell } from '../theme/looks'

/** A portrait, frame, bubble or emote. */
export const ItemRoleLook = lookCell(146, 172, 12)
