import { onDemand } from '@/common/subloading/onDemand'
import { GameState, GameStateControl } from '@/modules/gamestate/GameStateControl'
import { HomeControl } from '@/modules/home/control/HomeControl'
import { MeControl } from '@/modules/me_data/MeControl'
import { go } from '@/modules/utils/go'
import { VOItemExpControl } from './vos/VOItemExpControl'

const withLevelChange = onDemand(() => import('./panel_levelChange/LevelChangeControl'))
const withHeadInfo = onDemand(() => import('./panel_roleHeadInfo/RoleHeadInfoControl'))

export function plugIn(): void {
  const levels = VOItemExpControl.getInstance()
  const states = GameStateControl.getInstance()

  go.itemInfo = id =>
    withHeadInfo(({ RoleHeadInfoControl }) => RoleHeadInfoControl.getInstance().showRoleHead(id))

  // A level that was won in a battle is celebrated at home.
  const checkAtHome = (): void => {
    if (states.getTypeStateCurrent() === GameState.home) levels.checkLevelChange()
  }
  MeControl.getInstance().on('PLEYER_LEVEL_CHANGE', levels, levels.noteFirstLevel)
  MeControl.getInstance().on('PLEYER_LEVEL_CHANGE', levels, checkAtHome)
  HomeControl.getInstance().on('EVENT_ARRIVED', levels, checkAtHome)

  levels.on('LEVEL_RISEN', undefined, (from: number, to: number) =>
    withLevelChange(({ LevelChangeControl }) => LevelChangeControl.getInstance().showScene(from, to)),
  )
}
