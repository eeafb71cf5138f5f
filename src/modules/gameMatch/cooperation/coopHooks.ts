import type { UIObject } from '@/uikit/UIObject'

export const coopHooks = {
  /** Tells of the season's co-op buffs, beside what was tapped. */
  showBuffTip: undefined as ((beside: UIObject) => void) | undefined,
}
