import { go } from '@/modules/utils/go'
import { PlatformSdkControl } from './PlatformSdkControl'

export function plugIn(): void {
  go.exit = () => PlatformSdkControl.getInstance().exitGame()
}
