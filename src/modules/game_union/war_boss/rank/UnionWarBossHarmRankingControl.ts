import { Aging } from '@/common/time/Aging'
import { word } from '@/globals/word'
import {
  type UI_ItemUnionWarHarmRank,
  UI_ViewUnionWarBossHarmRanking,
} from '@/guicode/viewuicode/game_union_war'
import { ownPlayer } from '@/modules/leagues/showPodium'
import { MeControl } from '@/modules/me_data/MeControl'
import { fitToScreen } from '@/modules/panels/fitToScreen'
import { fillPage } from '@/modules/panels/pages'
import { inBrackets, type ShownPlayer, showPlace, showPlayer } from '@/modules/panels/players'
import { isComing } from '@/modules/panels/replies'
import { Tabs } from '@/modules/panels/Tabs'
import { PTCL_T_Sociaty_War_PlayerRank, SendSociaty, sociaty } from '@/modules/protocol/sociaty'
import { single } from '@/utils/single'
import { warScenes } from '../../union_battle/scenes'
import { showTrophies } from '../../union_battle/showWar'
import { WarPanel } from '../../union_battle/WarPanel'
import { damageText } from '../showBoss'

/** The players of the war room, or of the own guild, by their damage. */
export class UnionWarBossHarmRankingControl extends WarPanel<UI_ViewUnionWarBossHarmRanking> {
  static readonly getInstance = single(
    () => new UnionWarBossHarmRankingControl(UI_ViewUnionWarBossHarmRanking, warScenes.damageRank),
  )

  declare private tabs: Tabs<'room' | 'guild'>

  private get isOfRoom(): boolean {
    return this.tabs.current === 'room'
  }

  private get ranking() {
    return this.war.data[this.isOfRoom ? 'sociatyWarRoomPlayerDamageRank' : 'sociatyWarPlayerDamageRank']
  }

  override initOnceWhenOnShow(): void {
    const opened = (): void => this.turnTo(1)
    this.tabs = new Tabs(
      this,
      { room: { title: 'union_war_tab_room', opened }, guild: { title: 'union_war_tab_guild', opened } },
      { list: this.view.m_list_tab, fillsWidth: true },
    )
  }

  override updateOnShow(): void {
    super.updateOnShow()
    fitToScreen(this)
    this.hear(Aging.getInstance(), 'OLD', () => this.turnTo(this.ranking?.page ?? 1))
  }

  protected override draw(): void {
    const { view, ranking } = this
    const { players = [], own = [], page = 1, maxPage: pages = 1 } = ranking ?? {}
    const me = ownPlayer()
    const {
      Sociaty_War_RoleGetRoomPlayerDamageRank: ofRoom,
      Sociaty_War_RoleGetSociatyPlayerDamageRank: ofGuild,
    } = sociaty
    view.c_state.pageIf('none', !players.length && !isComing(this.isOfRoom ? ofRoom : ofGuild))
    fillPage(view.m_list, players, { page, pages, turnTo: to => this.turnTo(to) }, (row, entry) =>
      this.drawPlayer(
        row,
        entry,
        MeControl.getInstance().isMe(entry.playerData.roleID) ? me : entry.playerData,
      ),
    )
    view.m_item_rank_me.visible = !!ranking
    this.drawPlayer(view.m_item_rank_me, own[0] ?? new PTCL_T_Sociaty_War_PlayerRank(), me)
  }

  private turnTo(page: number): void {
    if (this.isOfRoom) SendSociaty.__cs__p_sociaty_war_rolegetroomplayerdamagerank({ page })
    else SendSociaty.__cs__p_sociaty_war_rolegetsociatyplayerdamagerank({ page })
  }

  /** The own head has no id, and leads nowhere. */
  private drawPlayer(
    row: UI_ItemUnionWarHarmRank,
    entry: PTCL_T_Sociaty_War_PlayerRank,
    player: ShownPlayer,
  ): void {
    showPlayer(row, {
      ...player,
      hidesButtons: true,
      sociatyName: this.isOfRoom ? inBrackets(player.sociatyName) : '',
    })
    showPlace(row, entry.rank)
    showTrophies(row, player.roleID ? entry.playerData.score : MeControl.getInstance().voRole.score)
    row.c_is_me.pageIf('own', !player.roleID)
    row.c_isForbid.pageIf('barred', entry.playerData.isForbid)
    row.m_txt_cumulative_damage.text = word(
      'txt_union_war_boss_add_up_damage',
      damageText(entry.damage.toNumber()),
    )
    row.m_txt_challenge_value.text = word('txt_union_war_boss_number_of_challenges', entry.totalBossBattleNum)
  }
}
