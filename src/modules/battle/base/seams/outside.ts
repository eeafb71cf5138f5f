/** What the battle tells and asks the game around it: tutorial, statistics, the way out. Each puts itself here. */
export const outside = {
  /** Something has happened that a step of the tutorial may wait for. */
  startGuide: (): void => {},
}
