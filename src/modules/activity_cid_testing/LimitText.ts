/** The rows of the notices about play time and payments. */
export const LimitText = {
  noTimeLeft: 1,
  adult: 6,
  badName: 7,
  badNumber: 8,
  under8: 9,
  under16: 10,
  under18: 11,
  sentOffline: 12,
  weekday: 13,
  holiday: 14,
  payUnder8: 15,
  payUnder16: 16,
  payUnder18: 18,
  payUnknownAge: 22,
} as const
