import { timer } from '@/engine/Timer'
import { word } from '@/globals/word'
import { UI_ViewPvpEndGoldLeague } from '@/guicode/viewuicode/game_pve'
import { roundScenes } from '@/modules/battleArraySelect/scenes'
import { VODropItemControl } from '@/modules/item_datas/VODropItemControl'
import { leagueCoins } from '@/modules/leagues/leagueCoins'
import { showUnknownHead } from '@/modules/panels/showHead'
import { comeBackToMode } from '@/modules/playassemble/addMode'
import { EntryGroup } from '@/modules/playassemble/entryGroups'
import { setting } from '@/modules/utils/setting'
import { single } from '@/utils/single'
import { FightType } from '../../base/fightTypes'
import { Camp } from '../../base/kinds'
import { countScore, leaveBattle, reportOpponent } from '../end_parts/endScreen'
import { checkGoldPig } from '../end_parts/goldPig'
import { RivalsEndPage } from '../end_parts/RivalsEndPage'
import { showDeck, showFigure, showGem, showMedals, showRole } from '../end_parts/resultPanel'
import { fillRewards } from '../end_parts/rewardTile'

/** So long the gain stands beside the old score. */
const GAIN_MS = 5000

/** The end of a battle of either league. The opponent stays unknown. */
export class PvpEndGoldLeagueControl extends RivalsEndPage<UI_ViewPvpEndGoldLeague> {
  static readonly getInstance = single(
    () => new PvpEndGoldLeagueControl(UI_ViewPvpEndGoldLeague, roundScenes.leagueEnd),
  )

  protected readonly shareTask = -1
  private m_oldScore = 0
  private m_newScore = 0

  showPvpEndGoldLeague(oldScore: number, newScore: number): void {
    this.m_oldScore = Math.trunc(oldScore)
    this.m_newScore = Math.trunc(newScore)
    this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    super.initOnceWhenOnShow()
    this.view.m_btn_report.setClick(this, () =>
      reportOpponent(FightType.goldLeague, word('goldLeague_other_txt_name')),
    )
  }

  override updateOnShow(): void {
    super.updateOnShow()
    this.showPrizes()
    this.updateScoreAnimation()
    if (this.balance.bWin) checkGoldPig(this.view.c_show_pig)
  }

  override updateOnHide(): void {
    super.updateOnHide()
    this.showNewScore()
  }

  protected override brag(): undefined {}

  protected leave(): void {
    this.record.updateRewardThemeBoxExp()
    // Also if the battle has outlasted a reload. The gold league sees to that by itself.
    if (this.balance.type === FightType.kingsLeague) comeBackToMode(EntryGroup.kingLeague)
    leaveBattle(this)
  }

  /** After a win, the king league tells the own streak and the one that it has ended. */
  protected showSide(camp: number, won: boolean): void {
    const panel = camp === Camp.own ? this.view.m_result_me : this.view.m_result_other
    const role = this.roleOf(camp)
    const streaks = this.balance.bWin ? this.balance.kingsLeague.getObj(0)?.seriesWinNum : undefined
    const streak = streaks?.getObj(role.roleID) ?? 0
    const { m_item_role: who } = panel
    showRole(who, role)
    showDeck(panel, role, false)
    showMedals(panel, camp, won)
    showGem(panel, camp)
    showFigure(panel, role)
    this.emblems.show(panel.m_itemResult, won)
    panel.c_win_num.pageIf('streak', streak)
    panel.m_txt_winNum.text = word('league_streak', streak)
    if (camp === Camp.own) return
    who.m_text_name.text = word('goldLeague_other_txt_name')
    who.m_itemLv.visible = who.m_itemGender.visible = false
    showUnknownHead(who.m_itemHead)
  }

  private showPrizes(): void {
    const { bWin: won, kingsLeague } = this.balance
    const drops = [...leagueCoins(won), ...kingsLeague.values.flatMap(({ prize }) => prize)]
    const items = VODropItemControl.getInstance().getVOItemArrayByRewardItem(drops)
    fillRewards(this.view.m_list_reward, this.record.updateRewardTotalList(items))
  }

  /** The base of a win counts up beside the old score, then its extra; a loss of points just shows. */
  private updateScoreAnimation(): void {
    const { view } = this
    const gain = this.m_newScore - this.m_oldScore
    const base = Math.min(gain, setting('kingsleague_fight_win_base_score'))
    this.showNewScore()
    view.c_change.pageIf('loss', gain < 0)
    if (!gain) return
    view.m_txt_score.text = this.m_oldScore
    view.m_txt_add.text = gain < 0 ? String(gain) : '+0'
    view.m_txt_score_add.text = gain > base ? `+${gain - base}` : ''
    if (gain > 0) countScore(view.m_txt_add, 0, base, '+%s')
    timer.once(GAIN_MS, this, this.showNewScore)
  }

  private showNewScore(): void {
    const { view } = this
    timer.clear(this, this.showNewScore)
    view.m_txt_score.text = this.m_newScore
    view.m_txt_add.text = view.m_txt_score_add.text = ''
  }
}
