import { LoaderControl } from '@/common/assets/load/LoaderControl'
import { SceneControl } from '@/common/scene/SceneControl'
import { GameSubloadingControl } from '@/common/subloading/GameSubloadingControl'
import { GameState, GameStateControl } from './GameStateControl'
import { StateGameLaunch } from './state/StateGameLaunch'

export function plugIn(): void {
  const states = GameStateControl.getInstance()
  const loading = GameSubloadingControl.getInstance()
  const scenes = SceneControl.getInstance()
  // No panel of the last player stands over the login, or opens there later.
  states.on(GameStateControl.EVENT_WHEN_RELOGIN, scenes, scenes.removePanels)
  states.on(GameStateControl.EVENT_WHEN_SWITCH, undefined, state => {
    if (state === GameState.home) LoaderControl.getInstance().notesLateFiles = true
  })
  states.add(GameState.launch, new StateGameLaunch())
  states.add(GameState.loading, {
    enter: () => loading.showView(),
    exit: () => loading.hideView(),
  })
}
