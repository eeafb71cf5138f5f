import { LoaderControl } from '@/common/assets/load/LoaderControl'
import { GameSubloadingControl } from '@/common/subloading/GameSubloadingControl'
import { PanelSubloadingControl } from '@/common/subloading/PanelSubloadingControl'
import { GameState, GameStateControl } from './GameStateControl'

export function plugIn(): void {
  const states = GameStateControl.getInstance()
  const loading = GameSubloadingControl.getInstance()
  const panels = PanelSubloadingControl.getInstance()
  // No panel of the last player opens over the login.
  states.on(GameStateControl.EVENT_WHEN_RELOGIN, panels, () => panels.stop())
  states.on(GameStateControl.EVENT_WHEN_SWITCH, undefined, state => {
    if (state === GameState.home) LoaderControl.getInstance().notesLateFiles = true
  })
  states.add(GameState.loading, {
    enter: () => loading.showView(),
    exit: () => loading.hideView(),
  })
}
