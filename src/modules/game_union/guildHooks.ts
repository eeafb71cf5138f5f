/** What the guild tells its war and its league. */
export const guildHooks = {
  /** The guild's page has opened: time to refresh data, or to lead back from a battle. */
  pageShown: [] as (() => void)[],
}
