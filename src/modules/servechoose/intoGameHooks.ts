export const intoGameHooks = {
  /** The link may be a streamer's. */
  checkLiveMasterID(): void {},
}
