import { onDemand } from '@/common/subloading/onDemand'
import type { BattleSetup } from './base/BattleSetup'

const fetchScript = () => import('./battleScript')
const withBattle = onDemand(fetchScript)

/** For a time in which the player waits anyway. A failure is told when the battle is entered. */
export function expectBattle(): void {
  fetchScript().catch(() => {})
}

/** The one way into a battle: its script comes, its files load, and it takes over the screen. */
export function enterBattle(setup: BattleSetup): void {
  withBattle(script => script.enterGame(setup))
}

/** For the login to the fight server, whose reply the battle must be there to hear. */
export function withBattleReady(go: () => void): void {
  withBattle(script => {
    script.getReady()
    go()
  })
}
