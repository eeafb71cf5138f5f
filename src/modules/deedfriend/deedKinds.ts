/** `showType` of the task table. */
export const InviteTasks = { list: 5, daily: 12, box: 64 } as const

/** Rows of the share table. */
export const Invitation = { bond: 1, daily: 2 } as const
