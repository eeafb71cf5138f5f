import type { Int64 } from '@/utils/Int64'

export const playerHooks = {
  /** Opens the profile of a player whose head was tapped. The profile's feature puts its way here. Rank lists want it without its buttons for friends. */
  openProfile: undefined as ((roleID: Int64, hidesButtons?: boolean) => void) | undefined,
}
