import { SoundControl } from '@/common/sound/SoundControl'
import { PageGlobals, tellPage } from '@/globals/PageGlobals'
import { game } from '@/modules/utils/game'
import { go } from '@/modules/utils/go'
import { PlatformSdkControl } from './PlatformSdkControl'

export function plugIn(): void {
  tellPage({ setMusicMuted: (isMuted: unknown) => SoundControl.getInstance().hush(!!Number(isMuted)) })
  go.exit = () => PlatformSdkControl.getInstance().exitGame()
  game.mayRecharge = () =>
    !PageGlobals.getIOSShieldingRecharge() &&
    !PlatformSdkControl.getInstance().isFBGameIOS() &&
    !PageGlobals.get__isToutiao() &&
    !PageGlobals.isQQOnIOS()
}
