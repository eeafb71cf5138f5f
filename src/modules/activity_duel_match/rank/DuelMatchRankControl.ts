import { type UI_ItemDuelMatchRank, UI_ViewDuelMatchRank } from '@/guicode/viewuicode/activity_duel_match'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { dress } from '@/modules/game_role_closet/dress'
import { isMe, rankedOutfit, rankedPlayer } from '@/modules/game_setting/panel_rank/rankedPlayer'
import { RankListRequestControl } from '@/modules/game_setting/panel_rank/vos/RankListRequestControl'
import type { RankData, RankRole } from '@/modules/game_setting/panel_rank/vos/rankList'
import { toldHero } from '@/modules/herocultivatemain/vos/heroLists'
import { fitToScreen } from '@/modules/panels/fitToScreen'
import { fillPage } from '@/modules/panels/pages'
import { inBrackets, showRank } from '@/modules/panels/players'
import { showTeam, showTeamGem } from '@/modules/playassemble/kit/showTeam'
import { PTCL_T_GemIndexData } from '@/modules/protocol/records'
import { single } from '@/utils/single'
import { duelScenes } from '../scenes'
import { DUEL_RANKS, VoDuelMatchControl } from '../vos/VoDuelMatchControl'

const ranks = RankListRequestControl.getInstance

export class DuelMatchRankControl extends EventPage<UI_ViewDuelMatchRank> {
  static readonly getInstance = single(() => new DuelMatchRankControl(UI_ViewDuelMatchRank, duelScenes.rank))

  private readonly store = VoDuelMatchControl.getInstance()

  override updateOnShow(): void {
    this.view.m_list_rank.clear()
    this.view.m_itemMe.visible = false
    ranks().shownOn(this)
    fitToScreen(this)
    this.turnTo(1)
  }

  protected override draw(): void {
    const { view } = this
    const { state, end } = this.store.checkCurrentTimeInfo(this.activity)
    this.redrawAt(end)
    view.c_join.pageIf('joined', state !== 'battle' || this.store.getServerData(this.activityID).isEnter)
    const reply = ranks().pageOf(DUEL_RANKS)
    if (!reply || ranks().isWaiting) return
    const entries = reply.ranklist.map(({ rankData }) => rankData)
    // Whoever stands further down than their place shares it, maybe with somebody on the page before.
    const isTied = ({ realrank, role }: RankData): boolean =>
      reply.ranklist.some(
        ({ rankID, rankData: other }) =>
          other.realrank === realrank && (rankID > realrank || other.role?.id !== role?.id),
      )
    const paging = { page: reply.page, pages: reply.maxpage, turnTo: (page: number) => this.turnTo(page) }
    fillPage(view.m_list_rank, entries, paging, (row, entry) => updateRankInfo(row, entry, isTied(entry)))
    view.c_null.pageIf('empty', !entries.length)

    const own = reply.playerdata ?? (reply.self && this.unranked(reply.self))
    view.m_itemMe.visible = !!own
    if (own) updateRankInfo(view.m_itemMe, own, isTied(own))
  }

  private unranked(self: RankRole): RankData {
    const { gemMap, totalScore } = this.store.getServerData(this.activityID)
    const heros = this.store.teamOf(this.activityID).heroes.map(({ id, serverData, m_heroSkinGroupId }) => ({
      heroid: id,
      herolevel: serverData.level,
      heroskingroupid: m_heroSkinGroupId,
      itemheroattrtotallevel: 0,
    }))
    const gems = gemMap.values.map(({ gemID, level, star }) => ({
      gemId: gemID,
      gemLevel: level,
      gemStar: star,
    }))
    return {
      realrank: 0,
      score: totalScore,
      power: this.store.fightValue(this.activityID),
      role: { ...self, heros, gems },
    }
  }

  private turnTo(page: number): void {
    ranks().requestRankData(DUEL_RANKS, page, this.activityID)
  }
}

function updateRankInfo(
  row: UI_ItemDuelMatchRank,
  { role, realrank, score, power = 0 }: RankData,
  isTied: boolean,
): void {
  if (!role) return
  const player = rankedPlayer(role)
  showRank(row, { ...player, sociatyName: inBrackets(player.sociatyName) }, realrank, score, isMe(role))
  dress(row.m_item_role, rankedOutfit(role))
  row.c_same.pageIf('tied', isTied)
  row.m_txt_fighting.text = power
  showTeam(
    row.m_list_hero,
    role.heros.map(({ heroid, herolevel, heroskingroupid }) =>
      toldHero(isMe(role), heroid, herolevel, heroskingroupid),
    ),
  )
  showTeamGem(
    row.m_item_gem,
    role.gems.map(({ gemId, gemLevel, gemStar }) =>
      Object.assign(new PTCL_T_GemIndexData(), { gemID: gemId, level: gemLevel, star: gemStar }),
    ),
    isMe(role),
  )
}
