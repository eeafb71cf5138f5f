/** The client types of the rebates: those that count each day by itself, and those that count their whole time. */
export const REBATES = {
  daily: [10015, 10016, 10063],
  total: [10017, 10018, 10019, 10064],
} as const
