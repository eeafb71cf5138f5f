import { onDemand } from '@/common/subloading/onDemand'
import { browser } from '@/engine/browser'
import { PageGlobals } from '@/globals/PageGlobals'

const withPage = onDemand(() => import('./panel/DeedFriendControl'))
const withBox = onDemand(() => import('./panel/DeedFriendNew1Control'))
const withDaily = onDemand(() => import('./panel_dailyInvite/DailyInviteControl'))

/** Links lead nowhere in the app and on Facebook. */
export const mayInvite = (): boolean =>
  !browser.isConchApp && !PageGlobals.isFbGame() && !PageGlobals.get__isForbidSharing()

export const openBondedFriends = (): void =>
  withPage(({ DeedFriendControl }) => DeedFriendControl.getInstance().scene.showScene())

export const openInviteBox = (): void =>
  withBox(({ DeedFriendNew1Control }) => DeedFriendNew1Control.getInstance().scene.showScene())

export const openDailyInvite = (): void =>
  withDaily(({ DailyInviteControl }) => DailyInviteControl.getInstance().scene.showScene())
