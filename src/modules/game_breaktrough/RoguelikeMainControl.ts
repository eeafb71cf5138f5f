import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import { UI_ViewRoguelikeMain } from '@/guicode/viewuicode/game_breaktrough'
import { openRules } from '@/modules/activity_common_info/openInfo'
import { ChapterControl } from '@/modules/chapterui/ChapterControl'
import { ChapterMainControl } from '@/modules/chapterui/ChapterMainControl'
import { VOPveCampaign } from '@/modules/chapterui/vos/VOPveCampaign'
import { FightValueTipControl } from '@/modules/herocultivatemain/FightValueTipControl'
import type { Team } from '@/modules/herocultivatemain/heroHooks'
import { teamOf, VOHeroFightValueControl } from '@/modules/herocultivatemain/vos/VOHeroFightValueControl'
import { hint } from '@/modules/hint/hint'
import { HomeTab } from '@/modules/home/homeTabs'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { MeControl } from '@/modules/me_data/MeControl'
import { REWARD_PAGES, showItem } from '@/modules/panels/drops'
import { showTeam } from '@/modules/playassemble/kit/showTeam'
import { match } from '@/modules/protocol/match'
import { SendRole } from '@/modules/protocol/role'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { go } from '@/modules/utils/go'
import { RoguelikeTableData } from '@/staticdata/pve'
import { EventUI } from '@/uikit/EventUI'
import { single } from '@/utils/single'
import { TimeUtils } from '@/utils/TimeUtils'
import { ArtifactPreviewControl } from './artifact/ArtifactPreviewControl'
import { ChapterRewardControl } from './chapter_reward/ChapterRewardControl'
import { mayRun, showPower, showRunCost } from './main/showPower'
import { ChapterPassGiftControl } from './pass_gift/ChapterPassGiftControl'
import { usualPowerLimit } from './power'
import { trialsScenes } from './scenes'
import { ChapterState, PrizeState, TRIAL_RULES } from './trialRules'
import type { RoguelikeInfo } from './vos/RoguelikeInfo'
import { VORoguelikeControl } from './vos/VORoguelikeControl'

/** The chapters of the brave trials, side by side, and the way into them. */
export class RoguelikeMainControl extends PanelControl<UI_ViewRoguelikeMain> {
  static readonly getInstance = single(
    () => new RoguelikeMainControl(UI_ViewRoguelikeMain, trialsScenes.main),
  )

  private readonly store = VORoguelikeControl.getInstance()
  private campIdx = 0

  private get shown(): RoguelikeInfo | undefined {
    return this.store.chapters[this.campIdx]
  }

  private get team(): Team {
    return teamOf(VOItemControl.getInstance().voHeroBattleArrayIDData.m_defineID)
  }

  override initOnceWhenOnShow(): void {
    const { view } = this
    const { m_list_breaktrough: list, m_combo_box: combo } = view
    view.m_btn_info.onClick(this, () => openRules(TRIAL_RULES))
    view.m_btn_before.onClick(this, () => this.turnTo(this.campIdx - 1))
    view.m_btn_next.onClick(this, () => this.turnTo(this.campIdx + 1))
    combo.on(EventUI.STATE_CHANGED, this, () => this.turnTo(combo.selectedIndex))
    list.scrollPane!.paged = true
    list.on(EventUI.SCROLL, this, this.followSwipe)
    view.m_itemFightValue.onClick(this, () =>
      FightValueTipControl.getInstance().openScene(this.team, view.m_itemFightValue),
    )
    for (const way of [view.m_btn_team, view.m_list_hero.m_click]) way.onClick(this, this.editTeam)
    view.m_btn_artifact.onClick(this, () => ArtifactPreviewControl.getInstance().scene.showScene())
    view.m_btn_award.onClick(this, () => ChapterRewardControl.getInstance().scene.showScene())
    view.m_btn_gift.onClick(this, () => ChapterPassGiftControl.getInstance().scene.showScene())
    view.m_btn_chapters.onClick(this, this.openChapters)
    view.m_btn_pk.onClick(this, this.fight)
    this.redPoint(combo, () => this.store.checkRedPoint)
    this.redPoint(view.m_btn_chapters, () => ChapterControl.getInstance().duePrizes.length)
    this.redPoint(view.m_btn_award, () => this.store.hasTaskPrize)
    this.redPoint(view.m_btn_gift, () => ChapterPassGiftControl.getInstance().hasNewGift)
  }

  override updateOnShow(): void {
    this.watch(this.store, 'TRIALS_CHANGE')
    this.watch(MeControl.getInstance(), 'RESORCE_CHANGE')
    this.watch(VOItemControl.getInstance(), 'ITEM_CHANGE')
    this.watch(VOTaskControl.getInstance(), 'TASK_CHANGE')
    this.watch(ChapterPassGiftControl.getInstance(), 'GIFTS_SEEN')
    this.watch(VOPveCampaign.getInstance(), 'CHAPTERS_CHANGE')
    this.hear(this.store, 'RUN_REFUSED', () => this.setViewTouchable(true))
    if (ChapterControl.getInstance().m_isOpenChapterUIByExitPve) this.openChapters()
    // Trophies may have opened the first chapter since the login.
    SendRole.__cs__p_role_roguelikesync({})
    this.drawChapters()
    this.turnTo(
      this.store.chapters.findIndex(({ id }) => id === this.store.serverdata.currentCampId),
      false,
    )
  }

  setViewTouchable(isTouchable: boolean): void {
    this.scene.layerMask = !isTouchable
  }

  protected override draw(): void {
    const { view, shown, team } = this
    if (!shown) return
    this.drawChapters()
    view.m_combo_box.selectedIndex = this.campIdx
    view.m_btn_before.visible = this.campIdx > 0
    view.m_btn_next.visible = this.campIdx < this.store.chapters.length - 1
    view.m_group_reward.visible = shown.state !== ChapterState.locked
    view.m_btn_pk.grayed = shown.state === ChapterState.locked
    view.m_txt_diamond.text = VOItemControl.getInstance().getCountByStaticId(ItemId.diamond)
    view.m_itemFightValue.m_txt_fighting.text =
      VOHeroFightValueControl.getInstance().getTeamFightValue(team).total
    showTeam(view.m_list_hero.m_list_hero, team.heroes)
    showRunCost(view.m_btn_pk, shown.cost)
    showPower(this, view.m_item_power, usualPowerLimit())
    this.showNextReward()
  }

  private drawChapters(): void {
    const { chapters } = this.store
    this.view.m_combo_box.items = chapters.map(({ tabledata }) => word(tabledata.title))
    this.view.m_list_breaktrough.fill(chapters, (cell, { tabledata, state, maxFightTime }) => {
      const before = RoguelikeTableData.getData(tabledata.condLastID[0])
      cell.c_lock.selectedIndex = state
      cell.m_loader_chapter.url = tabledata.icon
      cell.m_txt_max_survival.text = word('roguelike_word_max_survival', TimeUtils.formater10(maxFightTime))
      cell.m_txt_tip.text = before ? word('roguelike_word_complete', word(before.title)) : ''
    })
  }

  private turnTo(wanted: number, isAnimated = true): void {
    const { scrollPane: pane, width } = this.view.m_list_breaktrough
    this.campIdx = Math.max(0, Math.min(wanted, this.store.chapters.length - 1))
    if (pane && Math.abs(pane.scrollX - this.campIdx * width) > 1)
      pane.scrollTo(this.campIdx * width, 0, isAnimated)
    this.redraw()
  }

  /** What is shown below the picture, and starts, is always the picture's chapter. */
  private followSwipe(): void {
    const page = this.view.m_list_breaktrough.scrollPane!.pageAhead
    if (page === this.campIdx) return
    this.campIdx = page
    this.redraw()
  }

  /** Those of the first chapter that has one to take or is not cleared yet, whichever chapter is shown. */
  private showNextReward(): void {
    const chapter = this.store.chapters.find(each => each.hasPrize || each.state === ChapterState.open)
    this.view.c_show_reward.pageIf('rewards', chapter)
    if (!chapter) return
    this.view.m_txt_title.text =
      chapter === this.shown ? word('trial_prizes') : word('trial_prizes_of', word(chapter.tabledata.title))
    this.view.m_list_reward.fill(chapter.prize, (cell, { roguelikeID, condFightTime, prize, state }, at) => {
      const isLast = at === chapter.prize.length - 1
      const isClaimable = state === PrizeState.claimable
      cell.name = `stage_${at + 1}`
      cell.c_state.page = REWARD_PAGES[state]
      cell.m_txt_info.text = isLast
        ? word('roguelike_word_complete', word(chapter.tabledata.number))
        : word('roguelike_word_minite', condFightTime / 60)
      showItem(cell, prize, !isClaimable)
      cell.m_click.setClick(cell, () =>
        SendRole.__cs__p_role_roguelikereceiveprize({ roguelikeID, condFightTime }),
      )
    })
  }

  private openChapters(): void {
    ChapterMainControl.getInstance().scene.showScene()
  }

  private editTeam(): void {
    this.hideScene()
    go.homeTab(HomeTab.heroes)
  }

  private fight(): void {
    const { shown } = this
    if (!shown || shown.state === ChapterState.locked) hint('trial_locked')
    else if (mayRun(shown.cost)) {
      this.store.enterRoguelikeFigth(shown)
      this.lockUntil(match.Match_Roguelike_Fight)
    }
  }
}
