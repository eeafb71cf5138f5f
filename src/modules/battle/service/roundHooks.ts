/** What the fight's course asks of a match with several teams. Its selection data put themselves here. */
export const roundHooks = {
  /** Gives the battle the players of the round that begins. */
  updateVOBatlePlayer: (): void => {},
  /** Both teams are shown while their round opens. */
  showPanelVS: (): void => {},
}
