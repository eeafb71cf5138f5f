import { SceneControl } from '@/common/scene/SceneControl'
import { panelOnDemand } from '@/common/subloading/onDemand'
import { GameState, GameStateControl } from '@/modules/gamestate/GameStateControl'

const openStory = panelOnDemand(() => import('./panel_openingShow/OpeningShowControl'), 'OpeningShowControl')

export function plugIn(): void {
  GameStateControl.getInstance().add(GameState.openingShow, {
    enter: openStory,
    exit: () => SceneControl.getInstance().removePanels(),
  })
}
