import { openSocial } from '@/modules/game_social/socialWays'
import { hint } from '@/modules/hint/hint'
import { MeControl } from '@/modules/me_data/MeControl'
import { VoApprenticePageControl } from './vos/VoApprenticePageControl'

/** If not, the player is told why. */
export function mayOpenApprentices(): boolean {
  const { isAvailable } = VoApprenticePageControl.getInstance()
  if (!isAvailable)
    hint(
      MeControl.getInstance().voRole.isOffApprentice
        ? 'friend_openfunction_max'
        : 'txt_masterandapprentice_switch',
    )
  return isAvailable
}

export function openApprentices(): void {
  if (mayOpenApprentices()) openSocial('apprentice')
}
