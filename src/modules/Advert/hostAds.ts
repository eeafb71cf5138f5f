import { browser } from '@/engine/browser'
import { guarded } from '@/engine/report'
import { callPage, isOverseas } from '@/globals/PageGlobals'
import { MeControl } from '@/modules/me_data/MeControl'

// The still ads of mini-game hosts.

export const hasStillAds = (): boolean => !browser.isConchApp && !isOverseas()

/** A host that lacks the function, or fails in it, only goes without the ad. */
export function askHost(name: string): void {
  if (hasStillAds()) guarded(name, callPage, undefined, [name])
}

/** A player who has taken the prize for following an ad is shown no more of them. */
export function showStillAd(name: string): void {
  if (!MeControl.getInstance().voRole.jumpWeiXinAppPrize) askHost(name)
}
