/** What a roguelike battle tells its panels. They put themselves here. */
export const trialHud = {
  showSecond: (_second: number): void => {},
  updataExp: (): void => {},
  /** A piece has come into the bag. */
  updateDataEquip: (): void => {},
  /** From a point of the map to the bar of the trophy level. */
  flyTrophies: (_x: number, _y: number): void => {},
  /** Pieces are on offer, others than before, or none any more. */
  offerChanged: (): void => {},
}
