/*
 * Compares the statue of the player's old score with that of the present one, lists what the new
 * grade brings and offers to share it. `updateOnShow` fixes the statue first, as the statues, the
 * rewards and the share offer all depend on it. `draw` covers only the share's prize, which can
 * change while the panel is open. Hiding settles the old score, unless the game is busy, and lets
 * the next pop-up come.
 */
import { LanguageContorl } from '@/common/language/LanguageContorl'
import { PanelControl } from '@/common/scene/PanelControl'
import { SoundControl } from '@/common/sound/SoundControl'
import { SoundId } from '@/common/sound/SoundId'
import { PageGlobals } from '@/globals/PageGlobals'
import { UI_ViewStatueChange } from '@/guicode/viewuicode/game_season'
import { takesPosts } from '@/modules/gameItems/flaunt'
import { GameStateControl } from '@/modules/gamestate/GameStateControl'
import { VODropItemControl } from '@/modules/item_datas/VODropItemControl'
import { MeControl } from '@/modules/me_data/MeControl'
import { showDrops } from '@/modules/panels/drops'
import { PlatformSdkControl, ShareAction } from '@/modules/platform_sdk/PlatformSdkControl'
import { SHARE_TASKS, type ShareScreen, shareScreens } from '@/modules/platform_sdk/shareScreens'
import { showSharePrize } from '@/modules/platform_sdk/showSharePrize'
import { hasShareScreen } from '@/modules/share/ShareControl'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { go } from '@/modules/utils/go'
import {
  RoleScoreTableDataUtils,
  SeasonForeverScorePrizeTableDataUtils,
  SeasonScorePrizeTableDataUtils,
} from '@/modules/utils/scores'
import { SeasonTableData } from '@/staticdata/leagues'
import { StatueTableData } from '@/staticdata/looks'
import { hostButton } from '@/utils/hostButton'
import { single } from '@/utils/single'
import { gradeOf } from '../season/gradeChange'
import { seasonScenes } from '../season/scenes'
import { showHeroes } from '../season/showHeroes'
import { unlockedHeroes, VOSeasonControl } from '../vos/VOSeasonControl'

const SHARE_ID = 6
const SUBJECT_GRADE = 2
const ShareTo = { chat: 1, circle: 2 } as const
/** Nobody boasts of the first one. */
const FIRST_STATUE = 1001

const me = MeControl.getInstance
const host = PlatformSdkControl.getInstance

/** Celebrates a new grade with its statue, and offers to share it. */
export class StatueChangeControl extends PanelControl<UI_ViewStatueChange> implements ShareScreen {
  static readonly getInstance = single(
    () => new StatueChangeControl(UI_ViewStatueChange, seasonScenes.statueChange),
  )

  /**
   * Holds what `showSharePrize` returned at the last draw.
   */
  m_isShareReward = 0
  /**
   * Set to 1 by `share` and back to 0 when the panel hides, so it covers one showing.
   */
  m_isClickBtnShare = 0
  private statueID = 0

  override initOnceWhenOnShow(): void {
    const { view } = this
    // Registers this panel as a share screen. As this happens at the first show, there is no entry
    // from here before that.
    shareScreens.statueChange = this
    // The general button goes to the chat if there is a share screen and to the circle otherwise;
    // the other two have fixed targets.
    view.m_btn_flaunt.onClick(this, () => this.share(hasShareScreen() ? ShareTo.chat : ShareTo.circle))
    view.m_btn_share_wechat.onClick(this, () => this.share(ShareTo.chat))
    view.m_btn_circle_of_friends.onClick(this, () => this.share(ShareTo.circle))
  }

  override updateOnShow(): void {
    const seasons = VOSeasonControl.getInstance()
    // Taken at the time of showing, for the listener below to compare with. A change within the
    // same season leaves the panel open.
    const season = seasons.getCurSeasonID()
    this.watch(VOTaskControl.getInstance(), 'TASK_CHANGE')
    // A season's end mails the rewards and takes trophies, so nothing here is true any more.
    this.hear(seasons, 'SEASON_CHANGE', () => seasons.getCurSeasonID() !== season && this.hideScene())
    // Must come before the three calls below, which read it. A score without a grade gives 0.
    this.statueID = gradeOf(me().voRole.score)?.statueID ?? 0
    this.showStatues()
    this.showRewards()
    this.offerShare()
    this.view.t_arrive.play()
    SoundControl.getInstance().playSoundById(SoundId.promoted)
  }

  /** The share's reward, until it has been had. */
  protected override draw(): void {
    // Once the task's prize is taken there is no task here, so `prize` is undefined. Of several
    // drops only the first is shown.
    const task = VOTaskControl.getInstance().getUntaken(SHARE_TASKS.statueChange)
    const prize = task && VODropItemControl.getInstance().getShowDropItemListById(task.tableData.prizeID)[0]
    this.m_isShareReward = showSharePrize(this.view, prize)
  }

  override updateOnHide(): void {
    this.m_isClickBtnShare = 0
    // The old score is the "before" side of `showStatues`. While the game is busy it is left
    // alone, so the difference isn't lost.
    if (!GameStateControl.getInstance().isBusy) me().resetScoreOld()
    if (this.view.c_btn_num.page === 'share') host().reportShareBehavior(ShareAction.declined, SHARE_ID)
    go.nextPopUp()
  }

  private showStatues(): void {
    const { view } = this
    const { score, score_old } = me().voRole
    // The order matters: the old score's statue comes first, then the present one. An ID without
    // data leaves its pictures empty.
    const [before, now] = [gradeOf(score_old)?.statueID ?? 0, this.statueID].map(id =>
      StatueTableData.getData(id),
    )
    view.m_loader_old_statue.url = before?.statueUrl ?? ''
    view.m_loader_old_name.url = before?.statueNameUrl ?? ''
    view.m_loader_old_step.url = RoleScoreTableDataUtils.getIcon(score_old)
    view.m_loader_statue.url = now?.statueBigUrl ?? ''
    view.m_loader_name.url = now?.statueNameUrl ?? ''
    view.m_loader_step.url = RoleScoreTableDataUtils.getIcon(score)
  }

  /** The season's own prize stands in for the lasting one; the heroes stay. */
  private showRewards(): void {
    const { view, statueID } = this
    const season = SeasonTableData.getData(VOSeasonControl.getInstance().getCurSeasonID())
    const forever = SeasonForeverScorePrizeTableDataUtils.getDataByStatueID(statueID)
    // The season's prize counts only from the season's minimum score on. With a minimum of 3000, a
    // score of 3200 looks for it, while 2900 falls back to the lasting prize.
    const ofSeason =
      season && me().voRole.score >= season.minScore
        ? SeasonScorePrizeTableDataUtils.getSeasonDataByStatueID(season.id, statueID)
        : undefined
    const store = VOSeasonControl.getInstance()
    // Lasting prizes are filed under season 0.
    const lasting = store.getVoItemSeason(0, forever?.id ?? 0)
    // The record must belong to the same prize as the rewards shown, or a lasting prize already
    // taken would hide a new one of the season.
    const stop = ofSeason ? store.getVoItemSeason(ofSeason.seasonID, ofSeason.prizeID) : lasting
    // Who has lost the grade and won it again has had them.
    const rewards = stop?.isPrize ? [] : ((ofSeason ?? forever)?.prize ?? [])
    // Judged by the lasting record alone: heroes can still show when the season's prize is gone,
    // and the other way round.
    const heroes = lasting?.isPrize ? [] : unlockedHeroes(forever)
    view.c_rewards.pageIf('rewards', rewards.length)
    showDrops(view.m_list_reward, rewards)
    view.c_heros.pageIf('heroes', heroes.length)
    showHeroes(view.m_list_heros, heroes, this.scene.sceneId)
  }

  private offerShare(): void {
    const { view } = this
    // Needs a way to share, a statue other than the first, and no ban on sharing. The result also
    // decides whether the offer is reported.
    const isOffered =
      (hasShareScreen() || takesPosts()) &&
      this.statueID !== FIRST_STATUE &&
      !PageGlobals.get__isForbidSharing()
    view.c_btn_num.pageIf('share', isOffered)
    view.m_btn_share_wechat.visible = view.m_btn_circle_of_friends.visible = takesPosts()
    if (isOffered) host().reportShareBehavior(ShareAction.offered, SHARE_ID)
  }

  private share(share_type: number): void {
    this.m_isClickBtnShare = 1
    // The button data comes from `m_btn_flaunt` whichever button was tapped; only `share_type`
    // tells the target. The fields after the spread win over equal names in it.
    host().shareFlauntResults({
      ...hostButton(this.view.m_btn_flaunt),
      shareID: SHARE_ID,
      share_type,
      type: SUBJECT_GRADE,
      statueID: this.statueID,
      score: 0,
      language: LanguageContorl.getInstance().LanguageType,
    })
  }
}
