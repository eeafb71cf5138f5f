import { type CurrentMatch, game } from '@/modules/utils/game'
import { VOGameMatchControl } from './vos/VOGameMatchControl'

export function plugIn(): void {
  const store = VOGameMatchControl.getInstance()

  game.match = () => (store.getMatchData() ? (store as CurrentMatch) : undefined)
}
