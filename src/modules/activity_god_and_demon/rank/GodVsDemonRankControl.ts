/*
 * Shows one ranking at a time, with a podium, a paged list and the player's own row. Opening a tab
 * sends a request, and draw shows what standings can make of the data received so far. The pages
 * of players and guilds come from the rank service one by one. The members come whole, lie in the
 * store's visit and are paged here. A rankType of 0 tells the two ways apart throughout.
 */
import { word } from '@/globals/word'
import {
  type UI_ItemGodAndDevilPlayer,
  UI_ViewGodAndDevilRank,
} from '@/guicode/viewuicode/activity_god_and_devil'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { RankListRequestControl } from '@/modules/game_setting/panel_rank/vos/RankListRequestControl'
import { showPodium } from '@/modules/leagues/showPodium'
import { fillPage } from '@/modules/panels/pages'
import { inBrackets, showRank } from '@/modules/panels/players'
import { bandsOfList } from '@/modules/panels/rankPrizes'
import { Tabs } from '@/modules/panels/Tabs'
import { RankPrizesControl } from '@/modules/playassemble/kit/RankPrizesControl'
import { SendActivity } from '@/modules/protocol/activity'
import { RankListPrizeTableDataUtils } from '@/modules/utils/leagues'
import { SociatyFlagTableData } from '@/staticdata/guild'
import { single } from '@/utils/single'
import { godScenes } from '../scenes'
import { godRowOf, VoActivityGodAndDemonControl } from '../vos/VoActivityGodAndDemonControl'
import { ofGuilds, ofMembers, ofPlayers, type Standings, type VoGodVsDemonRankData } from './standings'

const ranks = RankListRequestControl.getInstance

const PODIUM = 3

/** The rankings of all players, of the guilds, and of the own guild's members. */
export class GodVsDemonRankControl extends EventPage<UI_ViewGodAndDevilRank> {
  static readonly getInstance = single(
    () => new GodVsDemonRankControl(UI_ViewGodAndDevilRank, godScenes.rank),
  )

  private readonly store = VoActivityGodAndDemonControl.getInstance()
  declare private tabs: Tabs<'world' | 'guilds' | 'members'>
  /**
   * Counts for the members alone. The other two rankings take their page from the reply.
   */
  private membersPage = 1

  /** 0 for the members, whom the rank service does not know. */
  private get rankType(): number {
    const { roleRankType, sociatyRankType } = godRowOf(this.activityID)
    return { world: roleRankType, guilds: sociatyRankType, members: 0 }[this.tabs.current]
  }

  /**
   * Undefined means that no reply is there yet, which differs from a ranking without rows.
   */
  private get standings(): Standings | undefined {
    const record = this.store.getData(this.activityID)
    const { members } = this.store.visit
    // Members are answered here, since the service could not be asked for type 0.
    if (!this.rankType) return members && ofMembers(members, record, this.membersPage)
    const reply = ranks().pageOf(this.rankType)
    if (!reply) return undefined
    return this.tabs.current === 'world' ? ofPlayers(reply, record) : ofGuilds(reply, record, members)
  }

  override initOnceWhenOnShow(): void {
    // One callback does for all tabs, because request finds out from rankType which ranking is
    // open.
    const opened = (): void => this.request()
    this.tabs = new Tabs(
      this,
      {
        world: { title: 'god_vs_demon_tab_world', opened },
        guilds: { title: 'god_vs_demon_tab_guilds', opened },
        members: { title: 'god_vs_demon_tab_members', opened },
      },
      { list: this.view.m_list_tab, fillsWidth: true },
    )
  }

  override updateOnShow(): void {
    this.tabs.open('world')
    ranks().shownOn(this)
  }

  override updateOnHide(): void {
    // The prizes are opened from a row of this page, so they close along with it.
    RankPrizesControl.getInstance().hideScene()
  }

  protected override draw(): void {
    const { view, standings } = this
    // Before the reply the page is drawn as page 1 of 1 without rows.
    const { rows = [], page = 1, pages = 1 } = standings ?? {}
    const paging = { page, pages, turnTo: (other: number) => this.turnTo(other) }
    // The podium belongs to the first page of players or members. Guilds are listed in full from
    // the first place on.
    const list = page <= 1 && this.tabs.current !== 'guilds' ? view.m_list_member : view.m_list_all
    view.c_total.pageIf('with podium', list === view.m_list_member)
    // While the reply is awaited, the page does not claim to be empty.
    view.c_none.pageIf('empty', standings && !rows.length)
    showPodium(view, standings?.rows)
    // The first three stand on the podium.
    const listed = list === view.m_list_member ? rows.slice(PODIUM) : rows
    // Of ten members on page 1, three are on the podium and seven are listed here. Page 2 lists
    // all of its rows.
    fillPage(list, listed, paging, (row, entry) => this.showRow(row, entry))
    view.m_item_player.visible = !!standings
    if (standings) this.showRow(view.m_item_player, standings.own)
  }

  private showRow(
    row: UI_ItemGodAndDevilPlayer,
    { rankID, score, player, isOwn, flag, battleTimes }: VoGodVsDemonRankData,
  ): void {
    const { rankType } = this
    // Tested against undefined, because a guild's flag can be 0 and it must still be drawn as a
    // guild.
    const isGuild = flag !== undefined
    // A place without a prize gives no icon, and a click on it does nothing.
    const reward = RankListPrizeTableDataUtils.getRnkData(rankType, rankID)
    // A guild's name stands first, and its president's below it.
    const shown = isGuild
      ? { headID: 0, nickName: player.sociatyName ?? '', sociatyName: player.nickName }
      : { ...player, sociatyName: inBrackets(player.sociatyName) }
    showRank(row, shown, rankID, score, isOwn)
    row.c_is_union.pageIf('guild', isGuild)
    row.m_item_head.visible = !isGuild
    row.m_loader_flag.url = SociatyFlagTableData.getData(flag ?? 0)?.url ?? ''
    // Undefined leaves the text blank, as for players and guilds. A negative count shows as 0.
    row.m_txt_battleTimes.text =
      battleTimes === undefined ? '' : word('god_vs_demon_text_rank_battle_times', Math.max(0, battleTimes))
    row.m_loader_prize.url = reward?.icon ?? ''
    row.m_loader_prize.setClick(
      row,
      () =>
        reward &&
        RankPrizesControl.getInstance().openScene(bandsOfList(rankType), word('god_vs_demon_prizes_by_mail')),
    )
  }

  private request(): void {
    // Either list may be the next to show, so both go back to the top.
    for (const list of [this.view.m_list_member, this.view.m_list_all]) list.scrollPane?.scrollToTop()
    this.membersPage = 1
    // The members are requested whole, without a page. The other rankings start by asking for page
    // 1.
    if (this.rankType) this.turnTo(1)
    else SendActivity.__cs__p_activity_godvsdemon_sociatyplayerrank({ activityID: this.activityID })
  }

  private turnTo(page: number): void {
    // Set before the redraw, because standings cuts the members' page by it.
    this.membersPage = page
    if (this.rankType)
      ranks().requestRankData(this.rankType, page, 0, this.store.getData(this.activityID).sociatyID)
    else this.redraw()
  }
}
