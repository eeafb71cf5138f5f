import type { KnownPlayer } from '@/modules/panels/playerHooks'
import type { UIObject } from '@/uikit/UIObject'

/** A button of another player's profile. */
export interface ProfileAction {
  readonly title: string
  /** What the player most likely wants. */
  readonly isMain?: boolean
  /** For now it only says why not. */
  readonly isBarred?: boolean
  /** Gets the button, beside which it may open a pop-up. */
  run(button: UIObject): void
}

/** What other features add to profiles. Each puts itself here when it plugs itself in. */
export const profileHooks = {
  /** Appoint, hand over, remove, invite: what the player may do to another one in the name of their guild. A role that is gone can only be removed. */
  guildActions: (_player: KnownPlayer, _isGone?: boolean): readonly ProfileAction[] => [],
  /** The name of the player's own guild. */
  guildName: (): string => '',
}
