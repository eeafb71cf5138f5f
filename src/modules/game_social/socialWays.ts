import { onDemand } from '@/common/subloading/onDemand'
import { settingOf } from '@/globals/settings'
import { hint } from '@/modules/hint/hint'
import { MeControl } from '@/modules/me_data/MeControl'

export type SocialPage = 'apprentice' | 'friends' | 'ranking'

const withPage = onDemand(() => import('./panel_socialMain/SocialMainControl'))

export const missingForFriends = (): number =>
  MeControl.getInstance().trophiesMissingFor(Number(settingOf('friend_function_open_integral')))

/** Without a page, on the one where the player has most to do. */
export function openSocial(page?: SocialPage): void {
  if (missingForFriends() > 0) hint('friend_openfunction_max', missingForFriends())
  else withPage(({ SocialMainControl }) => SocialMainControl.getInstance().openScene(page))
}
