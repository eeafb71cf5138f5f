export const patrolHooks = {
  /** The page has opened for a player who has never taken its prizes. */
  startGuide: (): void => {},
}
