/** What the battle tells the panels around the field. They put themselves here while they are shown. */
export const hud = {
  /** Energy or the cost of a summon has changed. */
  setSpUI: (): void => {},
  updateHp: (_camp: number): void => {},
}
