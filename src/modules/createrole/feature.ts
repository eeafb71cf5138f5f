/*
 * Ties role creation to the game's states. Its files are fetched while the player is still
 * choosing a server; entering the state shows the screen and reports it to the page, and leaving
 * hides it.
 */
import { callPage } from '@/globals/PageGlobals'
import { GameState, GameStateControl } from '@/modules/gamestate/GameStateControl'
import { CreateRoleControl } from './CreateRoleControl'

export function plugIn(): void {
  const states = GameStateControl.getInstance()
  states.on('EVENT_WHEN_SWITCH', undefined, state => {
    if (state === GameState.serverChoice) CreateRoleControl.getInstance().prefetch()
  })
  states.add(GameState.createRole, {
    enter() {
      CreateRoleControl.getInstance().scene.showScene()
      callPage('reportTagCreateRole')
    },
    exit: () => CreateRoleControl.getInstance().hideScene(),
  })
}
