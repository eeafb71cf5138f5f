/*
 * Decides whether invitations make sense here and opens the feature's panels. Each panel is
 * imported only when it is opened, which also lets the panels import this module without a circle
 * at load time.
 */
import { panelOnDemand } from '@/common/subloading/onDemand'
import { browser } from '@/engine/browser'
import { PageGlobals } from '@/globals/PageGlobals'

/** Links lead nowhere in the app and on Facebook. */
export const mayInvite = (): boolean =>
  !browser.isConchApp && !PageGlobals.isFbGame() && !PageGlobals.get__isForbidSharing()

export const openBondedFriends = panelOnDemand(() => import('./panel/DeedFriendControl'), 'DeedFriendControl')

export const openInviteBox = panelOnDemand(
  () => import('./panel/DeedFriendNew1Control'),
  'DeedFriendNew1Control',
)

export const openDailyInvite = panelOnDemand(
  () => import('./panel_dailyInvite/DailyInviteControl'),
  'DailyInviteControl',
)
