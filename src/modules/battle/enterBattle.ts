import { AssetControl } from '@/common/assets/AssetControl'
import { filesOf, pagesOf } from '@/common/scene/filesOf'
import { onDemand, scriptHooks } from '@/common/subloading/onDemand'
import { browser } from '@/engine/browser'
import { LIKELY, loader, SOME_TIME } from '@/engine/Loader'
import { UI_ViewGameFightBattle } from '@/guicode/viewuicode/game_fight_battle'
import { UI_ViewPvePlay } from '@/guicode/viewuicode/game_pve'
import { VoSettingControl } from '@/modules/game_setting/vos/VoSettingControl'
import { single } from '@/utils/single'
import type { BattleSetup, HeroSetup } from './base/BattleSetup'

const fetchScript = () => import('./battleScript')
/** A failure is told when the battle is entered. */
const earlyScript = () => fetchScript().catch(() => undefined)
const withBattle = onDemand(fetchScript)

/** What most battles are played on. */
export const battleScreens = single(() => [UI_ViewPvePlay, UI_ViewGameFightBattle].flatMap(filesOf))

/** For newcomers: without heroes as long as they have none. */
export function expectFirstLesson(heroes?: readonly HeroSetup[]): void {
  // Nobody shoots in its first seconds.
  if (heroes) return void fetchFiles(heroes, SOME_TIME, LIKELY)
  // Home shows these too. The script knows what else will be needed.
  AssetControl.getInstance().fetchAhead(pagesOf('gui/basic_component.fui'), LIKELY)
  loader.whenIdle(earlyScript, LIKELY)
  AssetControl.getInstance().fetchAhead(battleScreens(), LIKELY)
}

/** For a time in which the player waits anyway. `heroes`: who will fight, if that is known. */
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

async function fetchFiles(
  heroes: readonly HeroSetup[],
  priority = SOME_TIME,
  forFilms = priority,
): Promise<void> {
  AssetControl.getInstance().fetchAhead(battleScreens(), priority)
  const script = await earlyScript()
  if (!script) return
  const { films, others } = script.filesAhead(heroes)
  // Large ones first: small files wait for answers more than they use the line.
  AssetControl.getInstance().fetchAhead(films, forFilms)
  AssetControl.getInstance().fetchAhead(others, priority)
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
