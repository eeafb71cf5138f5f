import { word } from '@/globals/word'
import { UI_ViewUnionBattleCheat } from '@/guicode/viewuicode/game_union_war'
import { fitToList } from '@/modules/panels/fitToList'
import { showPlayer } from '@/modules/panels/players'
import { isComing } from '@/modules/panels/replies'
import { SendSociaty, sociaty } from '@/modules/protocol/sociaty'
import { single } from '@/utils/single'
import { warScenes } from '../scenes'
import { showTrophies } from '../showWar'
import { WarPanel } from '../WarPanel'

/** The guild's players whose score was taken for cheating. */
export class UnionBattleCheatControl extends WarPanel<UI_ViewUnionBattleCheat> {
  static readonly getInstance = single(
    () => new UnionBattleCheatControl(UI_ViewUnionBattleCheat, warScenes.cheats),
  )

  private isOfLastWar = false

  /** Opens it for the war whose prize waits. */
  refreshPrizeList(): void {
    this.isOfLastWar = true
    this.scene.showScene()
  }

  /** Opens it for the war that is on. */
  refreshMyUnionList(): void {
    this.isOfLastWar = false
    SendSociaty.__cs__p_sociaty_war_rolegetsociatywarplayer({})
    this.scene.showScene()
  }

  protected override draw(): void {
    const { roleGetWarPrizeData, unionRoleGetSociatyWarPlayer } = this.war.data
    const players = this.isOfLastWar ? roleGetWarPrizeData?.players.values : unionRoleGetSociatyWarPlayer
    const barred = players?.filter(({ isForbid }) => isForbid) ?? []
    this.view.c_state.pageIf('some', barred.length || isComing(sociaty.Sociaty_War_RoleGetSociatyWarPlayer))
    this.view.m_list.fill(barred, (row, player, at) => {
      showPlayer(row, player)
      showTrophies(row, player.score)
      row.m_txt_rank.text = at + 1
      row.m_txt_cumulative_damage.text = word('txt_union_deduct_war_score', player.warScore)
      row.m_txt_challenge_value.text = ''
    })
    fitToList(this.view, this.view.m_list)
  }
}
