/** What the fight's course asks of a match with several teams. Its selection data put themselves here. */
export const roundHooks = {
  /** Gives the battle the players of the round that begins. */
  updateVOBatlePlayer: (): void => {},
  /** Both teams of the round are shown; true if that show opens the round itself when it ends. */
  showPanelVS: (): boolean => false,
  /** Somebody has given up while the teams were chosen. */
  setGiveUpData: (): void => {},
}
