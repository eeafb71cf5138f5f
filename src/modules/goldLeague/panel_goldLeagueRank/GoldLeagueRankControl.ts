import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import { UI_ViewGoldLeagueRank } from '@/guicode/viewuicode/game_goldLeague'
import { RankListRequestControl } from '@/modules/game_setting/panel_rank/vos/RankListRequestControl'
import { ownPlayer, showLeagueRank, showPodium } from '@/modules/leagues/showPodium'
import { fillPage } from '@/modules/panels/pages'
import { single } from '@/utils/single'
import { TimeUtils } from '@/utils/TimeUtils'
import { rankedOf, requestRanking, shownRanking } from '../goldRanking'
import { goldLeagueScenes } from '../scenes'
import { VOGoldLeagueControl } from '../vos/VOGoldLeagueControl'

const ON_PODIUM = 3

export class GoldLeagueRankControl extends PanelControl<UI_ViewGoldLeagueRank> {
  static readonly getInstance = single(
    () => new GoldLeagueRankControl(UI_ViewGoldLeagueRank, goldLeagueScenes.rank),
  )

  override updateOnShow(): void {
    this.watch(RankListRequestControl.getInstance(), 'RANK_CHANGE')
    requestRanking()
  }

  /** The page behind shows the first three. */
  override updateOnHide(): void {
    if ((shownRanking()?.page ?? 1) > 1) requestRanking()
  }

  protected override draw(): void {
    const { view } = this
    const store = VOGoldLeagueControl.getInstance()
    const { ranklist = [], page = 1, maxpage = 1, playerrank = 0, playerdata } = shownRanking() ?? {}
    const listed = ranklist.filter(({ rankID }) => rankID > ON_PODIUM)
    view.c_rankType.pageIf('league', store.secondsToOwnRanking <= 0)
    view.c_null.pageIf('ranked', ranklist.length)
    if (page === 1) showPodium(view, ranklist.map(rankedOf))
    fillPage(view.m_list_rank, listed, { page, pages: maxpage, turnTo: requestRanking }, (row, entry) =>
      showLeagueRank(
        row,
        rankedOf(entry).player,
        entry.rankID,
        entry.rankData.score,
        entry.rankID === playerrank,
      ),
    )
    showLeagueRank(
      view.m_item_me,
      ownPlayer(),
      playerrank,
      playerdata?.score ?? store.getGoldLeagueServerData().score,
      true,
    )
    this.countdown(view.m_txt_time, () => store.getGoldLeagueLeftTime(), {
      format: seconds => word('goldLeague_word_6') + TimeUtils.formaterTwoUnit(seconds),
    })
  }
}
