import { loadingCards } from '@/common/subloading/GameSubloadingView'
import { SubloadingPlayerInfoControl } from './SubloadingPlayerInfoControl'

export function plugIn(): void {
  loadingCards.players = SubloadingPlayerInfoControl.getInstance()
}
