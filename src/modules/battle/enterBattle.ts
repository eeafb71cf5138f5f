import { AssetControl } from '@/common/assets/AssetControl'
import { onDemand, scriptHooks } from '@/common/subloading/onDemand'
import { browser } from '@/engine/browser'
import { LIKELY, loader } from '@/engine/Loader'
import { VoSettingControl } from '@/modules/game_setting/vos/VoSettingControl'
import type { BattleSetup, HeroSetup } from './base/BattleSetup'

const fetchScript = () => import('./battleScript')
const withBattle = onDemand(fetchScript)

/**
 * For a time in which the player waits anyway. `heroes`: who will fight, if that is known. A failure is told when the battle
 * is entered.
 */
export function expectBattle(heroes: readonly HeroSetup[] = []): void {
  void fetchFiles(heroes)
}

/** For a time in which the line has nothing else to do. */
export function expectBattleWhenIdle(heroes: readonly HeroSetup[]): void {
  if (browser.savesData) return
  loader.whenIdle(async () => {
    if (!scriptHooks.isInBattle()) await fetchFiles(heroes, LIKELY)
  }, LIKELY)
}

async function fetchFiles(heroes: readonly HeroSetup[], priority?: number): Promise<void> {
  const script = await fetchScript().catch(() => undefined)
  if (script) AssetControl.getInstance().fetchAhead(script.filesAhead(heroes), priority)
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
