import { PageGlobals } from '@/globals/PageGlobals'
import { game } from '@/modules/utils/game'
import { go } from '@/modules/utils/go'
import { PlatformSdkControl } from './PlatformSdkControl'

export function plugIn(): void {
  go.exit = () => PlatformSdkControl.getInstance().exitGame()
  game.mayRecharge = () =>
    !PageGlobals.getIOSShieldingRecharge() && !PlatformSdkControl.getInstance().isFBGameIOS()
}
