import { onDemand } from '@/common/subloading/onDemand'
import { GameState, GameStateControl } from '@/modules/gamestate/GameStateControl'
import { MeControl } from '@/modules/me_data/MeControl'
import { VOItemExpControl } from './vos/VOItemExpControl'

const withLevelChange = onDemand(() => import('./panel_levelChange/LevelChangeControl'))

export function plugIn(): void {
  const levels = VOItemExpControl.getInstance()
  const states = GameStateControl.getInstance()

  // A level that was won in a battle is celebrated at home.
  const checkAtHome = (): void => {
    if (states.getTypeStateCurrent() === GameState.home) levels.checkLevelChange()
  }
  MeControl.getInstance().on(MeControl.PLEYER_LEVEL_CHANGE, levels, checkAtHome)
  states.on(GameStateControl.EVENT_WHEN_SWITCH, levels, checkAtHome)

  levels.on(VOItemExpControl.LEVEL_RISEN, undefined, (from: number, to: number) =>
    withLevelChange(({ LevelChangeControl }) => LevelChangeControl.getInstance().showScene(from, to)),
  )
}
