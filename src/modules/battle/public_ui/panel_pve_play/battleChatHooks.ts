/** What the battle's bubbles ask of the player's looks. */
export const battleChatHooks = {
  /** The ids of the emotes that the player has put on, for a match that names none. */
  expressionLoadout: (): readonly number[] => [],
}
