import type { Int64 } from '@/utils/Int64'

export const playerHooks = {
  /** Opens the profile of a player whose head was tapped. The profile's feature puts its way here. */
  openProfile: undefined as ((roleID: Int64) => void) | undefined,
}
