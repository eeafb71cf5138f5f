import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import { type UI_ItemClosetRank, UI_ViewRoleClosetRank } from '@/guicode/viewuicode/game_role_closet'
import { isMe, rankedOutfit, rankedPlayer } from '@/modules/game_setting/panel_rank/rankedPlayer'
import { RankListRequestControl } from '@/modules/game_setting/panel_rank/vos/RankListRequestControl'
import type { RankData } from '@/modules/game_setting/panel_rank/vos/rankList'
import { fitToScreen } from '@/modules/panels/fitToScreen'
import { fillPage } from '@/modules/panels/pages'
import { showRank } from '@/modules/panels/players'
import { Enum_RANKLIST_TYPE } from '@/modules/protocol/data/enum/activity'
import { single } from '@/utils/single'
import { dress } from '../dress'
import { closetScenes } from '../scenes'
import { VORoleClosetControl } from '../vos/VORoleClosetControl'

const CHARM_RANKS = Enum_RANKLIST_TYPE.RANKLIST_TYPE_FASHIONSHOW

/** The players by their charm, as they are dressed. */
export class RoleClosetRankControl extends PanelControl<UI_ViewRoleClosetRank> {
  static readonly getInstance = single(
    () => new RoleClosetRankControl(UI_ViewRoleClosetRank, closetScenes.rank),
  )

  private readonly ranks = RankListRequestControl.getInstance()

  override updateOnShow(): void {
    this.ranks.shownOn(this)
    fitToScreen(this)
    this.turnTo(1)
  }

  protected override draw(): void {
    const { view } = this
    const {
      ranklist = [],
      page = 1,
      maxpage: pages = 1,
      playerdata,
      self,
    } = this.ranks.pageOf(CHARM_RANKS) ?? {}
    const { charm } = VORoleClosetControl.getInstance()
    view.c_state.pageIf('none', self && !ranklist.length)
    fillPage(view.m_list, ranklist, { page, pages, turnTo: to => this.turnTo(to) }, (row, { rankData }) =>
      showEntry(row, rankData),
    )
    view.m_item_me.visible = !!self
    showEntry(view.m_item_me, playerdata ?? { realrank: 0, score: charm, role: self })
  }

  private turnTo(page: number): void {
    this.ranks.requestRankData(CHARM_RANKS, page)
  }
}

function showEntry(row: UI_ItemClosetRank, { role, realrank, score }: RankData): void {
  if (!role) return
  showRank(row, rankedPlayer(role), realrank, word('closet_charm', score), isMe(role))
  dress(row.m_item_figure, rankedOutfit(role))
}
