import { LoaderControl } from '@/common/assets/load/LoaderControl'
import { GameCDControl } from '@/common/cdmgr/GameCDControl'
import { SceneControl } from '@/common/scene/SceneControl'
import { GameSubloadingControl } from '@/common/subloading/GameSubloadingControl'
import { panelOnDemand, scriptHooks } from '@/common/subloading/onDemand'
import { GameState, GameStateControl } from './GameStateControl'
import { PageVisibility } from './PageVisibility'
import { stateScenes } from './scenes'
import { StateGameLaunch } from './state/StateGameLaunch'

const openDeveloperLogin = panelOnDemand(() => import('./state/StateGameLogin'), 'StateGameLogin')

const BATTLES: readonly number[] = [GameState.battle, GameState.secondBattle]

export function plugIn(): void {
  PageVisibility.getInstance().watch()
  const states = GameStateControl.getInstance()
  const loading = GameSubloadingControl.getInstance()
  const scenes = SceneControl.getInstance()
  // No panel of the last player stands over the login, or opens there later.
  states.on('EVENT_WHEN_RELOGIN', scenes, scenes.removePanels)
  const countdowns = GameCDControl.getInstance()
  states.on('EVENT_WHEN_RELOGIN', countdowns, countdowns.forget)
  states.on('EVENT_WHEN_SWITCH', undefined, state => {
    if (state === GameState.home) LoaderControl.getInstance().notesLateFiles = true
  })
  scriptHooks.isInBattle = () => {
    const { typeGameState: now, typeGameStatePrevious: before } = states
    const isOnTheWay = now === GameState.loading && before === GameState.home
    return isOnTheWay || BATTLES.includes(now)
  }
  states.add(GameState.launch, new StateGameLaunch())
  states.add(GameState.developerLogin, {
    enter: openDeveloperLogin,
    exit: () => scenes.popSceneByID(stateScenes.developerLogin.id),
  })
  states.add(GameState.loading, {
    enter: () => loading.showView(),
    exit: () => loading.hideView(),
  })
}
