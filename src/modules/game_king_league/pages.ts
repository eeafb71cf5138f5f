import { VOPlayAssemble } from '@/modules/playassemble/VOPlayAssemble'
import { KingLeagueMainControl } from './KingLeagueMainControl'
import { KingLeagueMainNewControl } from './KingLeagueMainNewControl'
import { LeagueMode } from './leagueKinds'
import { VOKingLeagueControl } from './vos/VOKingLeagueControl'

export { openLeagueRules } from './KingLeagueNoteControl'

/** The page from which a match was begun, if the player comes back from it; or else the one that the league's form needs. */
function currentPage(): KingLeagueMainControl | KingLeagueMainNewControl {
  const zone = KingLeagueMainControl.getInstance()
  const isAllStars = VOKingLeagueControl.getInstance().tabledata?.mode === LeagueMode.allStars
  const dan = KingLeagueMainNewControl.getInstance()
  return [zone, dan].find(each => each.m_showViewMainPage) ?? (isAllStars ? zone : dan)
}

export const openKingLeague = (): void => currentPage().scene.showScene()

/** A battle begins: its page is to show what it does, also after a reload, or if the player has closed it meanwhile. */
export function expectKingLeague(): void {
  currentPage().expectReturn(true)
  VOPlayAssemble.getInstance().showPlayAssemble = true
}
