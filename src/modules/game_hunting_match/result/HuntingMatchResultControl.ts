/*
 * Shows the end of a hunt, and of a duel match with some additions. On showing, it reads the
 * result from the balance, lists each line with its points, and after a short pause counts the
 * score up from zero. The total is computed here from the result's counts, and it also decides
 * whether sharing is offered. Offers and refusals of sharing are reported when the page opens and
 * hides, and leaving leads back to the mode that was played.
 */
import { SoundControl } from '@/common/sound/SoundControl'
import { AnimationControl } from '@/common/tween/AnimationControl'
import { timer } from '@/engine/Timer'
import { withCommas } from '@/engine/text/withCommas'
import { word } from '@/globals/word'
import { UI_ViewHuntingMatchResult } from '@/guicode/viewuicode/game_pve'
import { FightType } from '@/modules/battle/base/fightTypes'
import { Camp } from '@/modules/battle/base/kinds'
import { EndSound } from '@/modules/battle/public_ui/end_parts/endScreen'
import { checkGoldPig } from '@/modules/battle/public_ui/end_parts/goldPig'
import { fillRewards } from '@/modules/battle/public_ui/end_parts/rewardTile'
import { PartnersEndPage } from '@/modules/battle/public_ui/panel_pvp_end_cooperation/PartnersEndPage'
import { BoneId } from '@/modules/bone/BoneId'
import { VOGameMatchControl } from '@/modules/gameMatch/vos/VOGameMatchControl'
import { VODropItemControl } from '@/modules/item_datas/VODropItemControl'
import { PlatformSdkControl, ShareAction } from '@/modules/platform_sdk/PlatformSdkControl'
import { comeBackToMode } from '@/modules/playassemble/addMode'
import { EntryGroup } from '@/modules/playassemble/entryGroups'
import { ShareControl } from '@/modules/share/ShareControl'
import { setting } from '@/modules/utils/setting'
import { single } from '@/utils/single'
import { POINTS, scoreOf } from '../huntRules'
import { huntScenes } from '../scenes'

/**
 * The pause before the score starts to count up.
 */
const BEGINS_MS = 500
/** The row of the share table, and how hosts count the share. */
const SHARE = 20

export class HuntingMatchResultControl extends PartnersEndPage<UI_ViewHuntingMatchResult> {
  static readonly getInstance = single(
    () => new HuntingMatchResultControl(UI_ViewHuntingMatchResult, huntScenes.result),
  )

  /**
   * The entry may be missing, so its readers fall back to state 0, no lines and no prize.
   */
  private get result() {
    return this.balance.huntingMatch.getObj(0)
  }

  private get isDuel(): boolean {
    return this.balance.type === FightType.duelMatch
  }

  /**
   * Counts of 30, 4, 1 and 6 give 30 * 5 + 4 * 20 + 1 * 100 + 6 * 50 = 630.
   */
  private get m_totalScore(): number {
    return scoreOf(this.result?.counts ?? [])
  }

  override updateOnShow(): void {
    super.updateOnShow()
    const { view, result } = this
    // The state is used as a page index, so the controller's pages must follow the numbers of
    // HuntState.
    view.c_state.selectedIndex = result?.state ?? 0
    view.m_list_info.fill(result?.counts ?? [], (row, count, line) => {
      row.m_txt_info.text = `${word(`hunt_line_${line}`)} x${count}`
      row.m_txt_points.text = `+${withCommas(count * POINTS[line])}`
    })
    this.showDuel()
    this.emblems.play(view.m_itemResult, BoneId.partnersWon)
    view.m_txt_score.text = 0
    timer.once(BEGINS_MS, this, this.countScore)
    SoundControl.getInstance().playSoundById(EndSound.opens)
    checkGoldPig(view.c_show_pig)
    this.report(ShareAction.offered)
  }

  override updateOnHide(): void {
    // Reported before the parent's own hiding runs, as the report depends on the page that the
    // button's controller shows.
    this.report(ShareAction.declined)
    super.updateOnHide()
    // Whoever leaves within the pause would otherwise start the count on a hidden page.
    timer.clear(this, this.countScore)
  }

  private countScore(): void {
    AnimationControl.getInstance().animNumberChange(this.view.m_txt_score, 0, this.m_totalScore)
  }

  /** A duel match also tells each partner's fight value, and what it has paid. */
  private showDuel(): void {
    const { view, isDuel } = this
    view.c_mode.pageIf('duel match', isDuel)
    if (!isDuel) return
    // A camp without a known fight value shows 0.
    const powerOf = (camp: number): number =>
      VOGameMatchControl.getInstance().getDuelMatchFigthValue(camp)?.fightPower.toNumber() ?? 0
    view.m_txt_fighting_me.text = powerOf(Camp.own)
    view.m_txt_fighting_other.text = powerOf(Camp.other)
    // The values stand where the figures would.
    for (const panel of [view.m_panel_camp_me, view.m_panel_camp_other]) panel.m_item_player.visible = false
    fillRewards(view.m_list_reward, this.prize())
  }

  /**
   * Below the configured score it returns undefined, so there is nothing to brag about. A score
   * equal to the minimum is enough.
   */
  protected brag() {
    const least = setting('hunting_match_share_min_score')
    return this.m_totalScore >= least ? { shareID: SHARE } : undefined
  }

  /** Hosts have no card for a hunt, so it brings its own title. */
  protected override showOff(): void {
    ShareControl.getInstance().shareMessageByID(null, SHARE, SHARE, '', undefined, this.m_totalScore)
  }

  /**
   * Nothing is reported unless the share offer is on view at that moment.
   */
  private report(action: number): void {
    if (this.view.c_btn_num.page === 'brag offered')
      PlatformSdkControl.getInstance().reportShareBehavior(action, SHARE)
  }

  protected prize() {
    return VODropItemControl.getInstance().getVOItemArrayByRewardItem(this.result?.prize ?? [])
  }

  protected override leave(): void {
    // A duel match uses this page too, so the way back depends on the fight type.
    comeBackToMode(this.isDuel ? EntryGroup.duelMatch : EntryGroup.huntingMatch)
    super.leave()
  }
}
