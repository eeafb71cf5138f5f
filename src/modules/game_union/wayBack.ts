import { GameState, GameStateControl } from '@/modules/gamestate/GameStateControl'
import { perRole } from '@/modules/gamestate/perRole'
import { HomeControl } from '@/modules/home/control/HomeControl'
import { HomeTab } from '@/modules/home/homeTabs'
import { guildHooks } from './guildHooks'
import { UnionTabControl } from './UnionTabControl'
import { VOUnionControl } from './vo/VOUnionControl'

/**
 * Gives what to call at a battle's end. If it was begun from the guild's page, `lead` runs when that opens again,
 * unless the player has lost their guild meanwhile.
 */
export function wayBack(lead: () => void): () => void {
  const role = perRole(() => ({ isDue: false }))
  guildHooks.pageShown.push(() => {
    if (role.isDue && VOUnionControl.getInstance().isMember) lead()
    role.isDue = false
  })
  return () => {
    const home = HomeControl.getInstance()
    // A battle that has ended without its player is told of on the way home.
    if (GameStateControl.getInstance().getTypeStateCurrent() === GameState.battle)
      home.openAfterReload(HomeTab.guild)
    role.isDue = home.openTab === HomeTab.guild && !UnionTabControl.getInstance().isOpenUnionPanel
  }
}
