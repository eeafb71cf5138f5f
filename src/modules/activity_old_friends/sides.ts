/** `type` of the friends record. */
export const Side = { none: 0, active: 1, returning: 2 } as const
/** Client types of the returning player's tasks. */
export const ReturnTasks = { gifts: 5601, cards: 48 } as const
/** The row of the share table, and the share's scene. */
export const INVITE_SHARE = 25
/** Error code of a binding: the friend has as many returners as may be. */
export const FRIEND_IS_FULL = 6
