import { onDemand } from '@/common/subloading/onDemand'
import { VoSettingControl } from '@/modules/game_setting/vos/VoSettingControl'
import type { BattleSetup } from './base/BattleSetup'

const fetchScript = () => import('./battleScript')
const withBattle = onDemand(fetchScript)

/** For a time in which the player waits anyway. A failure is told when the battle is entered. */
export function expectBattle(): void {
  fetchScript().catch(() => {})
}

/** The one way into a battle: its script comes, its files load, and it takes over the screen. */
export function enterBattle(setup: BattleSetup): void {
  const { damageType, weakenEffect } = VoSettingControl.getInstance()
  withBattle(script => script.enterGame({ damageType, weakenEffect, ...setup }))
}

/** For the login to the fight server, whose reply the battle must be there to hear. */
export function withBattleReady(go: () => void): void {
  withBattle(script => {
    script.getReady()
    go()
  })
}
