import { UI_ViewForeverUnionRank } from '@/guicode/viewuicode/game_union_war'
import { RankListRequestControl } from '@/modules/game_setting/panel_rank/vos/RankListRequestControl'
import type { RankEntry } from '@/modules/game_setting/panel_rank/vos/rankList'
import { ownPlayer, showLeagueRank } from '@/modules/leagues/showPodium'
import { MeControl } from '@/modules/me_data/MeControl'
import { fitToScreen } from '@/modules/panels/fitToScreen'
import { fillPage, pageOf } from '@/modules/panels/pages'
import { isComing } from '@/modules/panels/replies'
import { Tabs } from '@/modules/panels/Tabs'
import { sociaty } from '@/modules/protocol/sociaty'
import { single } from '@/utils/single'
import { ownGuild, type RankedGuild, showGuildRank } from '../../union_battle/showWar'
import { ForeverRankPrizeControl } from '../forever_resound_prize/ForeverRankPrizeControl'
import { LeaguePanel } from '../LeaguePanel'
import { LEAGUE_RANK } from '../leagueRules'
import { guildLeagueScenes } from '../scenes'

const MEMBERS_PER_PAGE = 10

const guildOf = ({ rankData: { sociaty, score } }: RankEntry): RankedGuild => ({
  sociatyName: sociaty?.sociatyname ?? '',
  sociatyFlag: sociaty?.sociatyflag ?? 0,
  presidentName: sociaty?.presidentname ?? '',
  presidentSex: sociaty?.presidentsex ?? 0,
  warScore: score,
})

/** The season's guilds, and the members of the own one. */
export class ForeverUnionRankControl extends LeaguePanel<UI_ViewForeverUnionRank> {
  static readonly getInstance = single(
    () => new ForeverUnionRankControl(UI_ViewForeverUnionRank, guildLeagueScenes.ranks),
  )

  private readonly ranks = RankListRequestControl.getInstance()
  private m_myCurPage = 1
  declare private tabs: Tabs<'guilds' | 'members'>

  override initOnceWhenOnShow(): void {
    this.tabs = new Tabs(
      this,
      {
        guilds: { title: 'union_forever_tab_union_rank', opened: () => this.requestGuilds(1) },
        members: { title: 'union_forever_tab_my_rank', opened: () => this.league.requestForeverRankList() },
      },
      { list: this.view.m_list_tab, fillsWidth: true, pages: this.view.c_btn_state },
    )
    this.view.m_btn_prize.onClick(this, () => ForeverRankPrizeControl.getInstance().scene.showScene())
  }

  override updateOnShow(): void {
    super.updateOnShow()
    fitToScreen(this)
    this.watch(this.ranks, 'RANK_CHANGE')
    // Another day, or another season. The league's page asks for the members.
    this.hear(this.league, 'LEAGUE_SYNCED', this.ranks.askAgain)
    this.m_myCurPage = 1
    this.tabs.open('guilds')
    this.league.requestForeverRankList()
  }

  protected override draw(): void {
    if (this.tabs.current === 'guilds') this.drawGuilds()
    else this.drawMembers()
  }

  private requestGuilds(page: number): void {
    this.ranks.requestRankData(LEAGUE_RANK, page, 0, this.guilds.sociatySynData.sociatyID)
  }

  private drawGuilds(): void {
    const { view, ranks } = this
    const ranking = ranks.pageOf(LEAGUE_RANK)
    const { ranklist = [], page = 1, maxpage: pages = 1, playerrank = 0 } = ranking ?? {}
    view.c_state.pageIf('some', !ranking || ranklist.length)
    fillPage(
      view.m_list_union_rank,
      ranklist,
      { page, pages, turnTo: to => this.requestGuilds(to) },
      (row, entry) =>
        showGuildRank(row, guildOf(entry), {
          rank: entry.rankData.realrank,
          isOwn: entry.rankID === playerrank,
        }),
    )
    view.m_item_union_myself.visible = !!ranking
    // Without its level, which the list doesn't tell of the other guilds either.
    const own = { ...ownGuild(this.league.m_unionScore ?? 0), sociatyLevel: undefined }
    showGuildRank(view.m_item_union_myself, own, { rank: playerrank, isOwn: true })
  }

  private drawMembers(): void {
    const { view } = this
    const { myUnionRankList, myUnionRankInfo: own } = this.league
    const { records, page, pages } = pageOf(myUnionRankList, this.m_myCurPage, MEMBERS_PER_PAGE)
    const turnTo = (to: number): void => {
      this.m_myCurPage = to
      this.redraw()
    }
    view.c_state.pageIf('some', records.length || isComing(sociaty.Sociaty_ForeverResoundRankList))
    fillPage(view.m_list_union_in_rank, records, { page, pages, turnTo }, (row, member) =>
      showLeagueRank(
        row,
        member,
        this.league.placeOf(member),
        member.score,
        MeControl.getInstance().isMe(member.roleID),
      ),
    )
    // All here are of one guild, which no row names.
    const me = { ...ownPlayer(), sociatyName: undefined }
    showLeagueRank(view.m_item_my_rank, me, own.rankID, own.score, true)
  }
}
