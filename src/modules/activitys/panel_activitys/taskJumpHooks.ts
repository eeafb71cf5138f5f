type Way = (() => void) | undefined

/** The screens on which tasks of events are done. Each feature puts the way to its own here when it plugs itself in. */
export const taskJumpHooks = {
  /** The choice between the kinds of co-op. */
  cooperation: undefined as Way,
  /** Leads to a battle of the co-op event that costs nothing. False: there is none. */
  freeEventBattle: undefined as (() => boolean) | undefined,
  /** The entrance of a match, on its first page. */
  matchEntrance: undefined as Way,
  roomMenu: undefined as Way,
  chat: undefined as Way,
  /** The guild's donations, for a player who is a member of one. */
  guildDonation: undefined as Way,
  /** Whether a chest at home can be opened, or begin to unlock. */
  hasChest: undefined as (() => boolean) | undefined,
}
