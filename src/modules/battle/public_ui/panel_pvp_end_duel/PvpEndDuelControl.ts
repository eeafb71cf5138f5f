import { SoundControl } from '@/common/sound/SoundControl'
import { type UI_ItemPvpEndDuelResult, UI_ViewPvpEndDuel } from '@/guicode/viewuicode/game_pve'
import { MeControl } from '@/modules/me_data/MeControl'
import { SHARE_TASKS } from '@/modules/platform_sdk/shareScreens'
import { single } from '@/utils/single'
import { FightType } from '../../base/fightTypes'
import { Camp } from '../../base/kinds'
import { EndPage } from '../end_parts/EndPage'
import { EndSound, leaveBattle, openHurtSummary, showBattlePing } from '../end_parts/endScreen'
import { showDeck, showGem, showRole } from '../end_parts/resultPanel'
import { endScenes } from '../end_parts/scenes'

const LEAST_STREAK = 5

/** The end of a duel between friends. */
export class PvpEndDuelControl extends EndPage<UI_ViewPvpEndDuel> {
  static readonly getInstance = single(() => new PvpEndDuelControl(UI_ViewPvpEndDuel, endScenes.duel))

  protected readonly shareTask = SHARE_TASKS.duelEnd
  private m_isWin = false

  showPvpEndDuel(won: boolean): void {
    this.m_isWin = won
    this.scene.showScene()
  }

  override updateOnShow(): void {
    super.updateOnShow()
    const { view, m_isWin: won } = this
    view.m_item_banner.c_result.pageIf('won', won)
    view.m_item_banner.t_show.play()
    this.emblems.show(view.m_item_banner.m_itemResult, won)
    this.showSide(view.m_result_me, Camp.own, won)
    this.showSide(view.m_result_other, Camp.other, !won)
    view.m_text_other_show_id.text = this.record.getOtherShowId(this.roleOf(Camp.other).showID)
    showBattlePing(view.m_ItemLogPanel)
    SoundControl.getInstance().playSoundById(won ? EndSound.won : EndSound.lost)
  }

  protected brag() {
    const seriesWinNum = MeControl.getInstance().getFightData(FightType.roomDuel)?.seriesWinNum ?? 0
    return seriesWinNum >= LEAST_STREAK ? { shareID: 8, type: 4, seriesWinNum } : undefined
  }

  protected openHurtSummary(): void {
    openHurtSummary(this.m_isWin)
  }

  protected leave(): void {
    leaveBattle(this)
  }

  private showSide(panel: UI_ItemPvpEndDuelResult, camp: number, won: boolean): void {
    showRole(panel.m_item_role, this.roleOf(camp))
    showDeck(panel, this.roleOf(camp))
    showGem(panel, camp)
    this.emblems.show(panel.m_itemResult, won)
  }
}
