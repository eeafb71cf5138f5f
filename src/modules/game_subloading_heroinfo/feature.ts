/*
 * Fills the hero and players slots of the loading cards with their single controls once plugIn is
 * called.
 */
import { loadingCards } from '@/common/subloading/GameSubloadingView'
import { SubloadingHeroInfoControl } from './SubloadingHeroInfoControl'
import { SubloadingPlayerInfoControl } from './SubloadingPlayerInfoControl'

export function plugIn(): void {
  loadingCards.hero = SubloadingHeroInfoControl.getInstance()
  loadingCards.players = SubloadingPlayerInfoControl.getInstance()
}
