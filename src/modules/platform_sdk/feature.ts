import { SoundControl } from '@/common/sound/SoundControl'
import { PageGlobals, tellPage } from '@/globals/PageGlobals'
import { WordControl } from '@/globals/WordControl'
import { mayInvite } from '@/modules/deedfriend/deedFriendWays'
import { HomeControl } from '@/modules/home/control/HomeControl'
import { game } from '@/modules/utils/game'
import { go } from '@/modules/utils/go'
import { till } from '@/uikit/till'
import { PlatformSdkControl } from './PlatformSdkControl'

export function plugIn(): void {
  tellPage({ setMusicMuted: (isMuted: unknown) => SoundControl.getInstance().hush(!!Number(isMuted)) })
  const host = PlatformSdkControl.getInstance()
  HomeControl.getInstance().on('EVENT_ARRIVED', host, host.confirmPayment)
  go.exit = () => host.exitGame()
  game.mayRecharge = () =>
    !host.isShielded() &&
    !PageGlobals.get__isToutiao() &&
    !PageGlobals.isQQOnIOS() &&
    !(PageGlobals.isQucikGame() && PageGlobals.isOnIOS())
  till.isOpen = () => game.mayRecharge()
  WordControl.getInstance().endings = () => [
    ...(mayInvite() ? [] : ['_uninvited']),
    ...(game.mayRecharge() ? [] : ['_unsold']),
  ]
}
