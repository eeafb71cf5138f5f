/** Rows of "WorldNoticeTableData". */
export const WorldNotice = { goldStreak: 845001, kingStreak: 845002 } as const

/** The world hears of so many wins in a row, and of each multiple. */
export const NEWSWORTHY_STREAK = 5
