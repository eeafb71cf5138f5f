import { onDemand } from '@/common/subloading/onDemand'
import { hint } from '@/modules/hint/hint'
import { MeControl } from '@/modules/me_data/MeControl'
import { setting } from '@/modules/utils/setting'

export type SocialPage = 'apprentice' | 'friends' | 'ranking'

const withPage = onDemand(() => import('./panel_socialMain/SocialMainControl'))

export const fetchSocial = (): void =>
  withPage.whenIdle(({ SocialMainControl }) => SocialMainControl.getInstance())

export const missingForFriends = (): number =>
  MeControl.getInstance().trophiesMissingFor(setting('friend_function_open_integral'))

/** Without a page, on the one where the player has most to do. */
export function openSocial(page?: SocialPage): void {
  if (missingForFriends() > 0) hint('friend_openfunction_max', missingForFriends())
  else withPage(({ SocialMainControl }) => SocialMainControl.getInstance().openScene(page))
}
