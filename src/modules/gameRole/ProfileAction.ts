import type { UIObject } from '@/uikit/UIObject'

/** A button of another player's profile. */
export interface ProfileAction {
  readonly title: string
  /** What the player most likely wants. */
  readonly isMain?: boolean
  /** It costs another player dearly, or the own one: red, and apart from the others. */
  readonly isSevere?: boolean
  /** For now it only says why not. */
  readonly isBarred?: boolean
  /** Gets the button, beside which it may open a pop-up. */
  run(button: UIObject): void
}
