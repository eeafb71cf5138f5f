import { SceneControl } from '@/common/scene/SceneControl'
import { onDemand } from '@/common/subloading/onDemand'
import { GameState, GameStateControl } from '@/modules/gamestate/GameStateControl'

const withStory = onDemand(() => import('./panel_openingShow/OpeningShowControl'))

export function plugIn(): void {
  GameStateControl.getInstance().add(GameState.openingShow, {
    enter: () => withStory(({ OpeningShowControl }) => OpeningShowControl.getInstance().scene.showScene()),
    exit: () => SceneControl.getInstance().removePanels(),
  })
}
