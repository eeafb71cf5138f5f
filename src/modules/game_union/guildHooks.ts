/** What the guild asks of its wars. Each puts itself here. */
export const guildHooks = {
  /** The own guild's data have come: time to ask for a prize that waits, or to lead back from a war battle. */
  guildLoaded: undefined as (() => void) | undefined,
  /** The guild's page has opened: the match war refreshes its data and signs the player up. */
  pageShown: undefined as (() => void) | undefined,
}
