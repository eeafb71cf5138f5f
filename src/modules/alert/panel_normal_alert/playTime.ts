import { browser } from '@/engine/browser'
import { PageGlobals } from '@/globals/PageGlobals'
import { go } from '@/modules/utils/go'

/** What the play-time rules say of the player. Their feature puts its answers here when it plugs itself in. */
export const playTime = {
  /** They sent the player offline. */
  isMandatory: (): boolean => false,
  /** A notice of them is open. */
  m_isFangChenMi: false,
  /** They hold for this account, whose age nobody knows. */
  isAgeUnknown: (): boolean => false,
}

/** In the native host, whoever confirms such a notice gets to the publisher's own panel. */
export function openPublisherPanel(): void {
  if (!browser.isConchApp || !playTime.m_isFangChenMi || !playTime.isAgeUnknown()) return
  playTime.m_isFangChenMi = false
  PageGlobals.PopUpSorbeFangChenMiPanel()
}

/** What the native host wants done at every confirmed message. */
export function obeyHost(): void {
  if (browser.isConchApp && playTime.isMandatory()) go.exit()
  else openPublisherPanel()
}
