import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import type { UI_ItemPlayerRank } from '@/guicode/viewuicode/basic_component'
import { UI_ViewGoldLeagueRank } from '@/guicode/viewuicode/game_goldLeague'
import { RankListRequestControl } from '@/modules/game_setting/panel_rank/vos/RankListRequestControl'
import { ownPlayer, type Ranked, showPodium } from '@/modules/leagues/showPodium'
import { MeControl } from '@/modules/me_data/MeControl'
import { fillPage } from '@/modules/panels/pages'
import { showRank } from '@/modules/panels/players'
import { RoleScoreTableDataUtils } from '@/modules/utils/scores'
import { single } from '@/utils/single'
import { TimeUtils } from '@/utils/TimeUtils'
import { rankedOf, requestRanking, shownRanking } from '../goldRanking'
import { goldLeagueScenes } from '../scenes'
import { VOGoldLeagueControl } from '../vos/VOGoldLeagueControl'

const ON_PODIUM = 3

function showRow(
  row: UI_ItemPlayerRank,
  { player, score, badge = '' }: Ranked,
  place: number,
  isMe: boolean,
): void {
  showRank(row, player, place, score, isMe)
  row.m_icon.url = badge
}

export class GoldLeagueRankControl extends PanelControl<UI_ViewGoldLeagueRank> {
  static readonly getInstance = single(
    () => new GoldLeagueRankControl(UI_ViewGoldLeagueRank, goldLeagueScenes.rank),
  )

  /** Nobody reads how long the last league's ranking still stands. Its end brings the new one. */
  private readonly untilOwnRanking = { text: '' }
  /** The page behind closes by itself once it is back. */
  private readonly untilClosed = { text: '' }

  override updateOnShow(): void {
    RankListRequestControl.getInstance().shownOn(this)
    this.countdown(this.untilOwnRanking, () => VOGoldLeagueControl.getInstance().secondsToOwnRanking, {
      ended: () => requestRanking(),
    })
    this.countdown(this.untilClosed, () => VOGoldLeagueControl.getInstance().secondsToClose, {
      ended: () => this.hideScene(),
    })
    requestRanking()
  }

  /** The page behind shows the first three. */
  override updateOnHide(): void {
    if ((shownRanking()?.page ?? 1) > 1) requestRanking()
  }

  protected override draw(): void {
    const { view } = this
    const store = VOGoldLeagueControl.getInstance()
    const ranking = shownRanking()
    const { ranklist = [], page = 1, maxpage = 1, playerrank = 0, playerdata } = ranking ?? {}
    const listed = ranklist.filter(({ rankID }) => rankID > ON_PODIUM)
    view.c_rankType.pageIf('league', store.secondsToOwnRanking <= 0)
    view.c_null.pageIf('ranked', !ranking || ranklist.length)
    if (page === 1) showPodium(view, ranking?.ranklist.map(rankedOf))
    fillPage(view.m_list_rank, listed, { page, pages: maxpage, turnTo: requestRanking }, (row, entry) =>
      showRow(row, rankedOf(entry), entry.rankData.realrank, entry.rankID === playerrank),
    )
    view.m_item_me.visible = !!ranking
    const own = {
      player: ownPlayer(),
      score: playerdata?.goldenleaguescore ?? store.getGoldLeagueServerData().score,
      badge: RoleScoreTableDataUtils.getIcon(MeControl.getInstance().voRole.score),
    }
    showRow(view.m_item_me, own, playerrank, true)
    this.countdown(view.m_txt_time, () => store.getGoldLeagueLeftTime(), {
      // Over the last league's ranking an end would be read as that league's.
      format: seconds =>
        store.secondsToOwnRanking > 0
          ? store.countdownText
          : word('goldLeague_word_6') + TimeUtils.formaterTwoUnit(seconds),
    })
  }
}
