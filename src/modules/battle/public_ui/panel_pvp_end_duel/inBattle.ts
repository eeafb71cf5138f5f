import { shareScreens } from '@/modules/platform_sdk/shareScreens'
import { FightType } from '../../base/fightTypes'
import { endScreens } from '../../base/seams/endScreens'
import { PvpEndDuelControl } from './PvpEndDuelControl'

export function plugIn(): void {
  const screen = PvpEndDuelControl.getInstance()
  endScreens[FightType.roomDuel] = () => screen.scene.showScene()
  shareScreens.duelEnd = screen
}
