import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import { type UI_ItemKingLeagueRank, UI_ViewKingLeagueRank } from '@/guicode/viewuicode/game_kingLeague'
import { ownPlayer, showLeagueRank } from '@/modules/leagues/showPodium'
import { MeControl } from '@/modules/me_data/MeControl'
import { fillPage } from '@/modules/panels/pages'
import { isComing } from '@/modules/panels/replies'
import { Tabs } from '@/modules/panels/Tabs'
import { kingsleague } from '@/modules/protocol/kingsleague'
import { KingsLeagueGroupRankPrizeTableDataUtils } from '@/modules/utils/leagues'
import { KingsLeagueGroupTableData } from '@/staticdata/leagues'
import { single } from '@/utils/single'
import { KingLeagueNoteControl } from '../KingLeagueNoteControl'
import { RankType } from '../leagueKinds'
import { kingLeagueScenes } from '../scenes'
import { VOKingLeagueControl } from '../vos/VOKingLeagueControl'

/** The league's lists of the world and of the own zone, with the prize of each place. */
export class KingLeagueRankControl extends PanelControl<UI_ViewKingLeagueRank> {
  static readonly getInstance = single(
    () => new KingLeagueRankControl(UI_ViewKingLeagueRank, kingLeagueScenes.rank),
  )

  private readonly store = VOKingLeagueControl.getInstance()
  declare private tabs: Tabs<keyof typeof RankType>

  private get rankType(): number {
    return RankType[this.tabs.current]
  }

  override initOnceWhenOnShow(): void {
    const opened = (): void => this.turnTo(1)
    const tabs = {
      world: { title: 'kings_league_tab_world', opened },
      zone: { title: 'kings_league_tab_zone', opened },
    } as const
    this.tabs = new Tabs(this, tabs, { list: this.view.m_list_tab, fillsWidth: true })
  }

  override updateOnShow(): void {
    this.watch(this.store, 'KING_LEAGUE_CHANGE')
    this.hear(this.store, 'kings_league_state_change', () => this.turnTo(1))
  }

  protected override draw(): void {
    const { view, store } = this
    const ranking = store.pageOf(this.rankType)
    const { roleVec = [], page = 1, maxPage = 1, myRank = 0 } = ranking ?? {}
    view.m_txt_zone.text = store.zoneText
    view.c_null.pageIf('ranked', roleVec.length || isComing(kingsleague.KingsLeague_GetPlayerRankInfo))
    fillPage(
      view.m_list_rank,
      roleVec,
      { page, pages: maxPage, turnTo: to => this.turnTo(to) },
      (row, entry) => {
        const isMe = MeControl.getInstance().isMe(entry.roleID)
        showLeagueRank(row.m_item_player, isMe ? ownPlayer() : entry, entry.rank, entry.score, isMe)
        this.drawPrize(row, entry.rank)
      },
    )
    view.m_item_me.visible = !!ranking
    showLeagueRank(view.m_item_me.m_item_player, ownPlayer(), myRank, store.serverData.leagueScore, true)
    this.drawPrize(view.m_item_me, myRank)
  }

  private drawPrize({ m_btn_reward: button }: UI_ItemKingLeagueRank, rank: number): void {
    const row = KingsLeagueGroupRankPrizeTableDataUtils.getRankPrizeByGroupIdAndRank(this.rankType, rank)
    button.visible = !!row
    if (!row) return
    const zone =
      this.rankType === RankType.world
        ? 'kings_league_tab_world'
        : KingsLeagueGroupTableData.getData(row.groupID)?.sign
    const title = zone ? word('kings_league_txt_zone_reward_score', word(zone), row.limitScore) : ''
    button.url = row.iconUrl
    button.setClick(this, () => KingLeagueNoteControl.getInstance().openScene(title, row.prize))
  }

  private turnTo(page: number): void {
    this.store.requestGetPlayerRankInfo(page, this.rankType)
  }
}
