/** The rows of "LiveTvActivityTableData". */
export const TypeLiveTvTab = {
  Exchange_Coin: 1,
  Shop: 2,
  Limit_Activity: 3,
  Higher_Task: 4,
  Club: 5,
  New_Player: 6,
  Task_Chain: 7,
  Come_Back: 8,
} as const

/**
 * Code passes tabs around by key; the numbers serve to match table rows.
 */
export type LiveTvTab = keyof typeof TypeLiveTvTab
