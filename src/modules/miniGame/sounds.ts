/** The games borrow the battle's sounds. */
export const MiniGameSound = {
  won: 1005,
  lost: 1006,
  lift: 1010,
  match: 1002,
  grow: 1003,
  blow: 2021,
  falls: 1024,
} as const
