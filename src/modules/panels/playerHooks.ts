import type { Int64 } from '@/utils/Int64'

/** What a list knows of a player. */
export interface KnownPlayer {
  readonly roleID: Int64
  readonly nickName: string
  readonly sociatyName?: string
}

export const playerHooks = {
  /** Opens the profile of a player whose head was tapped. The profile's feature puts its way here. */
  openProfile: undefined as ((player: KnownPlayer, hidesFriendButtons?: boolean) => void) | undefined,
}
