import { SceneControl } from '@/common/scene/SceneControl'
import { panelOnDemand } from '@/common/subloading/onDemand'
import { SOME_TIME } from '@/engine/Loader'
import { GameState, GameStateControl } from '@/modules/gamestate/GameStateControl'
import { SubloadingOpeningShow } from './SubloadingOpeningShow'

const openStory = panelOnDemand(() => import('./panel_openingShow/OpeningShowControl'), 'OpeningShowControl')

export function plugIn(): void {
  const states = GameStateControl.getInstance()
  // While the player chooses a name, the story comes.
  states.on('EVENT_WHEN_SWITCH', undefined, state => {
    if (state !== GameState.createRole) return
    SubloadingOpeningShow.fetchAhead(SOME_TIME)
    openStory.whenIdle(SOME_TIME)
  })
  states.add(GameState.openingShow, {
    enter: openStory,
    exit: () => SceneControl.getInstance().removePanels(),
  })
}
