import { callPage } from '@/globals/PageGlobals'
import { GameState, GameStateControl } from '@/modules/gamestate/GameStateControl'
import { CreateRoleControl } from './CreateRoleControl'

export function plugIn(): void {
  GameStateControl.getInstance().add(GameState.createRole, {
    enter() {
      CreateRoleControl.getInstance().scene.showScene()
      callPage('reportTagCreateRole')
    },
    exit: () => CreateRoleControl.getInstance().hideScene(),
  })
}
