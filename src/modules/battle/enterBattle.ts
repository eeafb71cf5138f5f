import { onDemand } from '@/common/subloading/onDemand'
import type { BattleSetup } from './base/BattleSetup'

const withBattle = onDemand(() => import('./battleScript'))

/** The one way into a battle: its script comes, its files load, and it takes over the screen. */
export function enterBattle(setup: BattleSetup): void {
  withBattle(script => script.enterGame(setup))
}
