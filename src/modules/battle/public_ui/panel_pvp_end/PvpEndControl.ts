import { PanelControl } from '@/common/scene/PanelControl'
import { SoundControl } from '@/common/sound/SoundControl'
import { browser, MiniGame } from '@/engine/browser'
import { callPage } from '@/globals/PageGlobals'
import { word } from '@/globals/word'
import type { UI_ItemEndReward } from '@/guicode/viewuicode/basic_component'
import { type UI_ItemPvpEndReward, UI_ViewPvpEnd } from '@/guicode/viewuicode/game_pve'
import { CommonTipsSever } from '@/modules/common_tips/vos/CommonTipsSever'
import { DropType } from '@/modules/item_datas/itemKinds'
import { MeControl } from '@/modules/me_data/MeControl'
import { showDrops } from '@/modules/panels/drops'
import { game } from '@/modules/utils/game'
import { setting } from '@/modules/utils/setting'
import { single } from '@/utils/single'
import { FightType } from '../../base/fightTypes'
import { Camp } from '../../base/kinds'
import { VOPveControl } from '../../base/vos/VOPveControl'
import {
  EndSound,
  endRecording,
  leaveBattle,
  openHurtSummary,
  reportOpponent,
  showBattlePing,
} from '../end_parts/endScreen'
import { checkGoldPig, openGoldPig } from '../end_parts/goldPig'
import { heroIconOf } from '../end_parts/heroEntry'
import { RankCounter } from '../end_parts/RankCounter'
import { ResultEmblems } from '../end_parts/ResultEmblems'
import { showResult } from '../end_parts/resultPanel'
import { passRewards, showRewardTile } from '../end_parts/rewardTile'
import { endScenes } from '../end_parts/scenes'
import { damageOf, sharesOf } from '../panel_pve_hurtSummary/damageShares'
import { VOPvpEndControl } from '../vos/VOPvpEndControl'
import { LadderShare } from './LadderShare'
import { rewardDetails, showRewardDetail } from './rewardDetails'
import { hasVideoBonus, showVideoBonus, watchVideo } from './videoBonus'

/** Seconds from the opening of the reward page until a tile or a row comes: one after the other. */
const popAfter = (at: number): number => 0.25 + at * 0.12

/** The end of a ladder battle. A loss has one page, with both results; a win has a second, with its rewards. */
export class PvpEndControl extends PanelControl<UI_ViewPvpEnd> {
  static readonly getInstance = single(() => new PvpEndControl(UI_ViewPvpEnd, endScenes.ladder))

  readonly share = new LadderShare(this)

  private readonly record = VOPvpEndControl.getInstance()
  private readonly emblems = new ResultEmblems()
  declare private rank: RankCounter
  private m_isWin = false

  showPvpEnd(won: boolean): void {
    const battle = VOPveControl.getInstance()
    this.m_isWin = won
    this.scene.showScene()
    CommonTipsSever.getInstance().sendReportMsg()
    if (battle.isBattleMod() && !battle.isGuideMod()) endRecording()
  }

  /** One win brings one bonus. */
  closeVideoBonus(): void {
    if (this.isOnStage) this.view.c_state_ad.page = 'no video bonus'
  }

  // --- for the scene ---

  override initOnceWhenOnShow(): void {
    const { view } = this
    this.rank = new RankCounter(view.m_item_rank)
    for (const button of [view.m_btn_ensure, view.m_btn_ensure1]) button.onClick(this, this.confirm)
    view.m_btn_flaunt.onClick(this.share, this.share.share)
    view.m_btn_hurtSummary.onClick(this, () => openHurtSummary(this.m_isWin))
    view.m_btn_report.onClick(this, () => reportOpponent(FightType.ladder))
    view.m_btn_pig.onClick(this, () => openGoldPig(view.c_show_pig))
    view.m_btn_share_record.onClick(this, () => callPage('__shareRecording'))
    view.m_panel_ad.m_btn_ad.onClick(this, watchVideo)
    view.m_panel_reward.m_list_reward.m_listItemRender = (at, tile: UI_ItemEndReward, item) => {
      showRewardTile(tile, item)
      tile.t_show.play(null, 1, popAfter(at))
    }
    view.m_panel_reward.m_list_details.m_listItemRender = (at, row: UI_ItemPvpEndReward, detail) => {
      showRewardDetail(row, detail)
      row.t_show_item.play(null, 1, popAfter(at))
    }
  }

  override updateOnShow(): void {
    const { view, m_isWin: won } = this
    view.c_page.page = 'results'
    view.c_state_ad.page = 'no video bonus'
    view.c_show_pig.page = 'hidden'
    view.c_btn_share.page = 'no recording'
    this.share.begin()
    this.hear(game.taskEvents, 'TASK_CHANGE', () => this.share.followTasks())
    this.showVerdict()
    this.showPlayers()
    this.showBestHero()
    this.showConsolation()
    showBattlePing(view.m_ItemLogPanel)
    SoundControl.getInstance().playSoundById(won ? EndSound.won : EndSound.lost)
    view.t_moveUp.toStart()
    view.t_start.play()
  }

  override updateOnHide(): void {
    this.share.end()
    this.rank.stop()
    this.emblems.clear()
  }

  // --- the results ---

  private get me() {
    return this.record.getRoleInfo(Camp.own).roleAbstract
  }

  private get streakBefore(): number {
    return this.record.getFightData(this.me, FightType.ladder).seriesWinNum
  }

  private showVerdict(): void {
    const { me, m_isWin: won } = this
    const banner = this.view.m_item_banner
    banner.c_result.pageIf('won', won)
    banner.t_show.play()
    this.emblems.show(banner.m_itemResult, won)
    this.rank.start(me.score, this.record.getScoreAfter(me, won), won ? this.streakBefore + 1 : 0)
  }

  private showPlayers(): void {
    const { view, record, m_isWin: won } = this
    showResult(view.m_result_me, Camp.own, won, FightType.ladder)
    showResult(view.m_result_other, Camp.other, !won, FightType.ladder)
    this.emblems.show(view.m_result_me.m_itemResult, won)
    this.emblems.show(view.m_result_other.m_itemResult, !won)
    view.m_text_other_show_id.text = record.getOtherShowId(record.getRoleInfo(Camp.other).roleAbstract.showID)
  }

  private showBestHero(): void {
    const { m_item_best: view } = this.view
    const [best] = sharesOf(damageOf(this.record.getRoleInfo(Camp.own), this.me).heroes)
    view.visible = best?.percent > 0
    if (!view.visible) return
    view.m_loader_icon.url = heroIconOf(this.me, best.heroID)
    view.m_loader_winner.url = this.m_isWin ? view.m_loader_icon.url : ''
    view.m_progress_share.value = best.percent
    view.m_progress_share.title = `${word('UI_describe_152')} ${best.percent}%`
  }

  private showConsolation(): void {
    const { m_item_consolation: view } = this.view
    const prizes = this.record.getCarnivalPrizeData()
    view.visible = prizes.length > 0
    showDrops(view.m_list_prize, prizes)
  }

  // --- the rewards ---

  private confirm(): void {
    if (this.m_isWin && this.view.c_page.page === 'results') this.openRewards()
    // The second half of a double tap must not skip the rewards.
    else if (!this.view.t_moveUp.playing) this.leave()
  }

  private openRewards(): void {
    const { view } = this
    const withBonus = hasVideoBonus()
    view.c_page.page = 'rewards'
    view.c_btn_share.pageIf('recording can be shared', browser.miniGameType() === MiniGame.toutiao)
    view.c_state_ad.pageIf('video bonus offered', withBonus)
    if (withBonus) showVideoBonus(view.m_panel_ad)
    this.updateWinReward()
    this.share.offer()
    view.t_start.stop()
    for (const movement of [view.t_moveUp, view.m_panel_reward.t_show, view.t_showAd]) movement.play()
    SoundControl.getInstance().playSoundById(EndSound.rewards)
    checkGoldPig(view.c_show_pig)
  }

  private updateWinReward(): void {
    const { record, streakBefore } = this
    const page = this.view.m_panel_reward
    const limit = setting('daily_battle_reward_times')
    record.updateRewardData(this.me.score, streakBefore)
    // A bonus still brings gold, and events their own goods.
    const hasMore = record.m_reward_all_list.some(({ id, count }) => count > 0 && id !== DropType.score)
    const isPastLimit = !hasMore && MeControl.getInstance().voRole.information.dailyBattleTimes > limit
    page.c_special.pageIf('daily limit reached', isPastLimit)
    page.m_txt_max.text = word('match_view_max_times_result_tips')
    page.m_list_reward.dataSource = isPastLimit
      ? []
      : record.updateRewardTotalList(record.m_reward_all_list.filter(({ count }) => count > 0))
    page.m_list_details.dataSource = rewardDetails(streakBefore)
    passRewards(page.m_list_reward)
    page.m_list_details.scrollPane?.scrollToTop()
  }

  private leave(): void {
    const { record } = this
    if (this.m_isWin) record.queueRewards(record.m_reward_total_list)
    record.updateRewardThemeBoxExp()
    this.share.notToReceiveEveryDayFristWinReward()
    leaveBattle(this)
  }
}
