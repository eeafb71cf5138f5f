import { browser } from '@/engine/browser'
import { GameState, GameStateControl } from '@/modules/gamestate/GameStateControl'

const ON_THE_WAY: readonly number[] = [GameState.serverChoice, GameState.loading]

/**
 * For a page that meets its server again: that may have been away for an update, and old scripts would show old prices and
 * lack the panels that weren't open yet. A reload leads back to where the player is going.
 */
export async function takeNewBuild(): Promise<void> {
  const isOutdated = await browser.isOutdated()
  if (isOutdated && ON_THE_WAY.includes(GameStateControl.getInstance().getTypeStateCurrent()))
    browser.reload()
}
