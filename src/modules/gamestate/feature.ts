import { GameSubloadingControl } from '@/common/subloading/GameSubloadingControl'
import { GameState, GameStateControl } from './GameStateControl'

export function plugIn(): void {
  const loading = GameSubloadingControl.getInstance()
  GameStateControl.getInstance().add(GameState.loading, {
    enter: () => loading.showView(),
    exit: () => loading.hideView(),
  })
}
