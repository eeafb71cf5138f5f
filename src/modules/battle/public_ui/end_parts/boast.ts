import { PlatformSdkControl } from '@/modules/platform_sdk/PlatformSdkControl'
import type { UIObject } from '@/uikit/UIObject'
import { hostButton } from '@/utils/hostButton'

/** What the player may show off. The host makes a card of its type. */
export interface Brag {
  readonly shareID: number
  readonly type?: number
  readonly seriesWinNum?: number
}

const TO_CHAT = 1
/** By which hosts know and count the card of a streak. */
export const STREAK_SHARE = 8

/** Of so many victories in a row. Hosts take one off again. */
export const streakBrag = (streak: number): Brag => ({
  shareID: STREAK_SHARE,
  type: 4,
  seriesWinNum: streak + 1,
})

/** The host lays a button of its own over this one. */
export function boast(brag: Brag, button: UIObject): void {
  PlatformSdkControl.getInstance().shareFlauntResults({ ...brag, share_type: TO_CHAT, ...hostButton(button) })
}
