import { KingLeagueMainControl } from './KingLeagueMainControl'
import { KingLeagueMainNewControl } from './KingLeagueMainNewControl'
import { LeagueMode } from './leagueKinds'
import { VOKingLeagueControl } from './vos/VOKingLeagueControl'

export { openLeagueRules } from './KingLeagueNoteControl'

/** The page from which a match was begun, if the player comes back from it; or else the one that the league's form needs. */
export function openKingLeague(): void {
  const zone = KingLeagueMainControl.getInstance()
  const isAllStars = VOKingLeagueControl.getInstance().tabledata?.mode === LeagueMode.allStars
  const dan = KingLeagueMainNewControl.getInstance()
  const page = [zone, dan].find(each => each.m_showViewMainPage) ?? (isAllStars ? zone : dan)
  page.scene.showScene()
}
