/** What the social page leads to in other features. Each puts its way here. */
export const socialHooks = {
  /** Tells how to follow the game at its host. Without it there is no such button. */
  openAttention: undefined as (() => void) | undefined,
}
