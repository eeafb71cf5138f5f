import { PanelControl } from '@/common/scene/PanelControl'
import { SoundControl } from '@/common/sound/SoundControl'
import { timer } from '@/engine/Timer'
import { word } from '@/globals/word'
import type { UI_ItemMoney } from '@/guicode/viewuicode/basic_component'
import { type UI_ItemPvpEndGoldeLeagueResult, UI_ViewPvpEndGoldLeague } from '@/guicode/viewuicode/game_pve'
import { roundScenes } from '@/modules/battleArraySelect/scenes'
import { CommonTipsSever } from '@/modules/common_tips/vos/CommonTipsSever'
import { VOGoldLeagueControl } from '@/modules/goldLeague/vos/VOGoldLeagueControl'
import { VODropItemControl } from '@/modules/item_datas/VODropItemControl'
import type { VOItemBase } from '@/modules/item_datas/VOItemBase'
import { showUnknownHead } from '@/modules/panels/showHead'
import { comeBackToMode } from '@/modules/playassemble/addMode'
import { EntryGroup } from '@/modules/playassemble/entryGroups'
import { setting } from '@/modules/utils/setting'
import { single } from '@/utils/single'
import { FightType } from '../../base/fightTypes'
import { Camp } from '../../base/kinds'
import { countScore, EndSound, leaveBattle, openHurtSummary, reportOpponent } from '../end_parts/endScreen'
import { checkGoldPig, openGoldPig } from '../end_parts/goldPig'
import { ResultEmblems } from '../end_parts/ResultEmblems'
import { showDeck, showFigure, showGem, showMedals, showRole } from '../end_parts/resultPanel'
import { VOPvpEndControl } from '../vos/VOPvpEndControl'

/** So long the gain stands beside the old score. */
const GAIN_MS = 5000

/** The end of a battle of either league. The opponent stays unknown. */
export class PvpEndGoldLeagueControl extends PanelControl<UI_ViewPvpEndGoldLeague> {
  static readonly getInstance = single(
    () => new PvpEndGoldLeagueControl(UI_ViewPvpEndGoldLeague, roundScenes.leagueEnd),
  )

  private readonly record = VOPvpEndControl.getInstance()
  private readonly emblems = new ResultEmblems()
  private m_isWin = false
  private m_oldScore = 0
  private m_newScore = 0

  showPvpEndGoldLeague(won: boolean, oldScore: number, newScore: number): void {
    this.m_isWin = won
    this.m_oldScore = Math.trunc(oldScore)
    this.m_newScore = Math.trunc(newScore)
    this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    const { view } = this
    view.m_btn_hurtSummary.onClick(this, () => openHurtSummary(this.m_isWin))
    view.m_btn_report.onClick(this, () => reportOpponent(FightType.goldLeague))
    view.m_btn_pig.onClick(this, () => openGoldPig(view.c_show_pig))
    view.m_btn_ensure.onClick(this, () => {
      this.record.updateRewardThemeBoxExp()
      this.comeBackToLeague()
      leaveBattle(this)
    })
  }

  /** Home leads into the league's page, also if the battle has outlasted a reload. */
  private comeBackToLeague(): void {
    if (this.record.m_serviceData?.type === FightType.kingsLeague) comeBackToMode(EntryGroup.kingLeague)
    else VOGoldLeagueControl.getInstance().m_showGoldenLeague = true
  }

  override updateOnShow(): void {
    const { view, record, m_isWin: won } = this
    view.m_item_banner.c_result.pageIf('won', won)
    view.m_item_banner.t_show.play()
    this.emblems.show(view.m_item_banner.m_itemResult, won)
    this.showSide(view.m_result_me, Camp.own, won)
    this.showSide(view.m_result_other, Camp.other, !won)
    this.showPrizes()
    this.updateScoreAnimation()
    CommonTipsSever.getInstance().sendReportMsg()
    view.m_text_other_show_id.text = record.getOtherShowId(record.getRoleInfo(Camp.other).roleAbstract.showID)
    view.c_show_pig.page = 'hidden'
    view.t_start.play()
    SoundControl.getInstance().playSoundById(won ? EndSound.won : EndSound.lost)
    if (won) checkGoldPig(view.c_show_pig)
  }

  override updateOnHide(): void {
    this.showNewScore()
    this.emblems.clear()
  }

  /** After a win, the king league tells the own streak and the one that it has ended. */
  private showSide(panel: UI_ItemPvpEndGoldeLeagueResult, camp: number, won: boolean): void {
    const role = this.record.getRoleInfo(camp).roleAbstract
    const streaks = this.m_isWin ? this.record.m_serviceData?.kingsLeague.getObj(0)?.seriesWinNum : undefined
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
    const drops = VODropItemControl.getInstance()
    const coinDrop = setting(this.m_isWin ? 'fightwin_kings_coin_drop_id' : 'fightlost_kings_coin_drop_id')
    const more = this.record.m_serviceData?.kingsLeague.getObj(0)?.prize[0]
    showAmount(this.view.m_item_coin, drops.getShowDropItemListById(coinDrop)[0])
    showAmount(this.view.m_item_partner, this.m_isWin && more ? drops.getVoItemByDropItem(more) : undefined)
  }

  /** The base of a win counts up beside the old score, then its extra; a loss of points just shows. */
  private updateScoreAnimation(): void {
    const { view } = this
    const gain = this.m_newScore - this.m_oldScore
    const base = Math.min(gain, setting('kingsleague_fight_win_base_score'))
    this.showNewScore()
    if (!gain) return
    view.m_txt_score.text = String(this.m_oldScore)
    view.m_txt_add.text = gain < 0 ? String(gain) : '+0'
    view.m_txt_score_add.text = gain > base ? `+${gain - base}` : ''
    if (gain > 0) countScore(view.m_txt_add, 0, base, '+%s')
    timer.once(GAIN_MS, this, this.showNewScore)
  }

  private showNewScore(): void {
    const { view } = this
    timer.clear(this, this.showNewScore)
    view.m_txt_score.text = String(this.m_newScore)
    view.m_txt_add.text = view.m_txt_score_add.text = ''
  }
}

function showAmount(view: UI_ItemMoney, item: VOItemBase | undefined): void {
  view.visible = !!item
  view.m_loader_icon.url = item?.getIcon(true) ?? ''
  view.m_txt_num.text = `+${item?.count}`
}
