import { shareScreens } from '@/modules/platform_sdk/shareScreens'
import { endScreens } from '../../base/seams/endScreens'
import { ARENAS, PvpEndRandomArenaControl } from './PvpEndRandomArenaControl'

export function plugIn(): void {
  const screen = PvpEndRandomArenaControl.getInstance()
  for (const fightType of Object.keys(ARENAS)) endScreens[Number(fightType)] = () => screen.scene.showScene()
  shareScreens.randomArenaEnd = screen
}
