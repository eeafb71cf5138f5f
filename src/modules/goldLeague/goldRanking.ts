import { rankedPlayer } from '@/modules/game_setting/panel_rank/rankedPlayer'
import { RankListRequestControl } from '@/modules/game_setting/panel_rank/vos/RankListRequestControl'
import type { RankEntry, RankPage } from '@/modules/game_setting/panel_rank/vos/rankList'
import type { Ranked } from '@/modules/leagues/showPodium'
import { RoleScoreTableDataUtils } from '@/modules/utils/scores'
import { VOGoldLeagueControl } from './vos/VOGoldLeagueControl'

// The ranking that the league's pages show: its own, or until its matches begin that of the league before.

export function requestRanking(page = 1): void {
  const store = VOGoldLeagueControl.getInstance()
  RankListRequestControl.getInstance().requestRankData(
    store.rankType,
    page,
    store.getGoldLeagueServerData().activityID,
  )
}

export const shownRanking = (): RankPage | undefined =>
  RankListRequestControl.getInstance().pageOf(VOGoldLeagueControl.getInstance().rankType)

export const rankedOf = ({ rankData: { role, score, goldenleaguescore = 0 } }: RankEntry): Ranked => ({
  player: rankedPlayer(role!),
  score: goldenleaguescore,
  badge: RoleScoreTableDataUtils.getIcon(score),
})
