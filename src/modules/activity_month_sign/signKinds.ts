/** How a day was signed. */
export const SignKind = { onTheDay: 1, repaired: 2 } as const

/**
 * The first day of this month's calendar: a role has missed nothing before it was made. Both are dates of the same calendar.
 */
export const firstDayFor = (created: Date, today: Date): number =>
  created.getFullYear() === today.getFullYear() && created.getMonth() === today.getMonth()
    ? created.getDate()
    : 1
