import { FightType } from '../../base/fightTypes'
import { endScreens } from '../../base/seams/endScreens'
import { PvpEndForeveResoundControl } from './PvpEndForeveResoundControl'

export function plugIn(): void {
  endScreens[FightType.foreverResound] = () => PvpEndForeveResoundControl.getInstance().scene.showScene()
}
