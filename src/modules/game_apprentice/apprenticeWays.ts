/*
 * Guards the way to the apprentice page: the check gives the player the reason for a no itself,
 * and only a yes opens it.
 */
import { openSocial } from '@/modules/game_social/socialWays'
import { hint } from '@/modules/hint/hint'
import { MeControl } from '@/modules/me_data/MeControl'
import { setting } from '@/modules/utils/setting'
import { VoApprenticePageControl } from './vos/VoApprenticePageControl'

/** If not, the player is told why. */
export function mayOpenApprentices(): boolean {
  const { isAvailable } = VoApprenticePageControl.getInstance()
  const me = MeControl.getInstance()
  // `isOffApprentice` is true while the feature is on. It is asked first, as trophies don't matter
  // before that.
  if (!me.voRole.isOffApprentice) hint('txt_masterandapprentice_switch')
  else if (!isAvailable)
    hint('friend_openfunction_max', me.trophiesMissingFor(setting('apprentice_open_function_score')))
  return isAvailable
}

export function openApprentices(): void {
  if (mayOpenApprentices()) openSocial('apprentice')
}
