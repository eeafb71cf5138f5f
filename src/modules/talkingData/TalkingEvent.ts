/** What the host's statistics are told: rows of `TalkingDataEventTableData`. A guide's own row is its id plus `firstGuide`. */
export const TalkingEvent = {
  roleCreated: 1,
  guide: 25,
  nameRefused: 26,
  firstGuide: 28,
  homeLoaded: 110,
  battleLoaded: 111,
  netDelay: 112,
  adWatched: 113,
  adFailed: 114,
  diamondsSpent: 115,
  battleBegun: 116,
} as const
