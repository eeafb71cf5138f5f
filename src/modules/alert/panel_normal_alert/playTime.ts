import { browser } from '@/engine/browser'
import { PageGlobals } from '@/globals/PageGlobals'
import { VOCidTesting } from '@/modules/activity_cid_testing/vos/VOCidTesting'
import { go } from '@/modules/utils/go'

/** In the native host, whoever confirms a notice of the play-time rules gets to the publisher's own panel. */
export function openPublisherPanel(): void {
  const rules = VOCidTesting.getInstance()
  if (!browser.isConchApp || !rules.m_isFangChenMi || !rules.isAgeUnknown) return
  rules.m_isFangChenMi = false
  PageGlobals.PopUpSorbeFangChenMiPanel()
}

/** What the native host wants done at every confirmed message. */
export function obeyHost(): void {
  if (browser.isConchApp && VOCidTesting.getInstance().m_isMandatory) go.exit()
  else openPublisherPanel()
}
