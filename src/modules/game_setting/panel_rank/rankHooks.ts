export const rankHooks = {
  /** While the players' competition is open, its entrance stands in place of that of the rank lists. */
  isCompetitionOpen: (): boolean => false,
}
