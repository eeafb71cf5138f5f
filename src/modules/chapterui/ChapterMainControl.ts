import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import { UI_ViewChapterMain } from '@/guicode/viewuicode/game_breaktrough'
import { FightType } from '@/modules/battle/base/fightTypes'
import { expectBattle } from '@/modules/battle/enterBattle'
import { mayRun, showPower, showRunCost } from '@/modules/game_breaktrough/main/showPower'
import { usualPowerLimit } from '@/modules/game_breaktrough/power'
import { ServiceMatchControl } from '@/modules/gameMatch/vos/ServiceMatchControl'
import { hint } from '@/modules/hint/hint'
import { type Drop, DropType } from '@/modules/item_datas/itemKinds'
import { MeControl } from '@/modules/me_data/MeControl'
import { REWARD_PAGES, showDrops, showItem } from '@/modules/panels/drops'
import { Tabs } from '@/modules/panels/Tabs'
import { match } from '@/modules/protocol/match'
import { SendRole } from '@/modules/protocol/role'
import { shownDrops } from '@/modules/utils/drops'
import { single } from '@/utils/single'
import { ChapterControl } from './ChapterControl'
import { abilityOf, BONUS_IDS, ELITE_TIMES, starsForBonus } from './chapterRules'
import { chapterScenes } from './scenes'
import { isPassed, OpenState, type VOCampaignInfo, type VOGate } from './vos/VOCampaignInfo'
import type { VOChapter } from './vos/VOChapter'
import { StarReward, VOChapterGateControl } from './vos/VOChapterGateControl'
import { VOPveCampaign } from './vos/VOPveCampaign'

const store = VOPveCampaign.getInstance
const chapterOf = ({ m_pveCampaignTableData }: VOCampaignInfo): number => m_pveCampaignTableData.chapter
const powerOf = (dropNum: number): Drop => ({ dropType: DropType.roguelikePower, dropID: 0, dropNum })

/** The expedition: one campaign with its gates and its bonuses for stars, on the normal or on the elite track. */
export class ChapterMainControl extends PanelControl<UI_ViewChapterMain> {
  static readonly getInstance = single(() => new ChapterMainControl(UI_ViewChapterMain, chapterScenes.main))

  declare private tabs: Tabs<'normal' | 'elite'>
  /** Among the campaigns that are shown, and among that one's gates. */
  private at = 0
  private gateAt = 0
  /** The page has led to a bonus that waits, and goes on to the next gate from there. */
  private isAtBonus = false
  /** The last battle was for a gate that was passed before, and the page comes back to that one. */
  private isReplay = false

  private get isElite(): boolean {
    return this.tabs.current === 'elite'
  }

  private get campaigns(): VOCampaignInfo[] {
    return store()
      .getShowPveCampaignListByNormal()
      .flatMap(chapter => chapter.m_campaigns)
  }

  private gatesOf(campaign: VOCampaignInfo): VOGate[] {
    return this.isElite ? campaign.m_eliteCampaignLevels : campaign.m_campaignLevels
  }

  override initOnceWhenOnShow(): void {
    const { view } = this
    const track = (isElite: boolean) => ({
      opened: () => this.turnToFirst(),
      prizes: () => store().bonusPrizes(isElite),
    })
    this.tabs = new Tabs(
      this,
      {
        normal: { title: 'chapter_normal', ...track(false) },
        elite: { title: 'chapter_elite', ...track(true) },
      },
      { list: view.m_list_tab, fillsWidth: true },
    )
    view.m_btn_before.onClick(this, () => this.turnTo(this.at - 1))
    view.m_btn_next.onClick(this, () => this.turnTo(this.at + 1))
    view.m_btn_pk.onClick(this, this.fight)
    this.redPoint(view.m_btn_before, () => this.campaigns.slice(0, this.at).some(this.hasOtherBonus))
    this.redPoint(view.m_btn_next, () => this.campaigns.slice(this.at + 1).some(this.hasOtherBonus))
  }

  override updateOnShow(): void {
    const chapters = ChapterControl.getInstance()
    if (!chapters.m_isOpenChapterUIByExitPve) this.tabs.openLit(this.tabs.current)
    this.isReplay &&= chapters.m_isOpenChapterUIByExitPve
    chapters.m_isOpenChapterUIByExitPve = false
    store().updateAllCampaignData()
    this.watch(store(), 'CHAPTERS_CHANGE')
    this.watch(MeControl.getInstance(), 'RESORCE_CHANGE')
  }

  protected override draw(): void {
    const { view, campaigns, isElite } = this
    const campaign = campaigns[this.at]
    if (this.isAtBonus && !this.hasBonus(campaign)) return void this.turnToFirst()
    const { id, chapter, picture } = campaign.m_pveCampaignTableData
    const { level, m_state, m_star } = this.gatesOf(campaign)[this.gateAt]
    view.m_loader_chapter.url = picture
    view.m_txt_title.text = word('chapter_title', chapter, word(level.lvTitle))
    view.m_btn_before.visible = this.at > 0
    view.m_btn_next.visible = this.at < campaigns.length - 1
    view.m_list_gate.fill(this.gatesOf(campaign), (cell, gate, at) => {
      cell.name = `gate_${at + 1}`
      cell.c_state.selectedIndex = gate.m_state
      cell.c_stars.selectedIndex = gate.m_star
      cell.c_boss.pageIf('boss', gate.level.isBoss)
      cell.m_txt_number.text = at + 1
      cell.setClick(cell, () => this.turnTo(this.at, at))
    })
    view.m_list_gate.selectedIndex = this.gateAt
    view.m_txt_need.text = word('mythic_plus_upon_need_power') + abilityOf(level, isElite)
    view.m_btn_pk.grayed = m_state === OpenState.closed
    const prize = (m_star ? [level.dropId] : [level.dropIdFirst, level.dropId])
      .flatMap(drop => shownDrops(drop))
      .map(drop => ({ ...drop, dropNum: drop.dropNum * (isElite ? ELITE_TIMES : 1) }))
    showDrops(view.m_list_reward, [...prize, ...this.chapterPrize(campaign)])
    showRunCost(view.m_btn_pk, powerOf(level.costPower))
    showPower(this, view.m_item_power, usualPowerLimit())
    this.drawBonuses(id, store().getVOChapter(chapter)!, campaign)
  }

  /** The last gate of a chapter brings its chest too, at the first time. */
  private chapterPrize(campaign: VOCampaignInfo): Drop[] {
    const { m_campaigns, m_pveChapterTableData: row } = store().getVOChapter(
      campaign.m_pveCampaignTableData.chapter,
    )!
    const last = m_campaigns.at(-1)!.m_campaignLevels.at(-1)!
    if (!row || isPassed(last) || this.gatesOf(campaign)[this.gateAt] !== last) return []
    return [{ dropType: DropType.item, dropID: row.itemRewardId, dropNum: row.itemRewardNumber }]
  }

  private drawBonuses(id: number, chapter: VOChapter, campaign: VOCampaignInfo): void {
    const { view, isElite: bElite } = this
    const row = chapter.m_pveChapterTableData
    const step = bElite ? chapter.m_campaigns.length : campaign.m_campaignLevels.length
    Object.assign(ChapterControl.getInstance(), {
      m_voCampaignInfoByOpen: campaign,
      m_voEliteChapterByOpen: chapter,
    })
    view.m_txt_stars.text = bElite ? chapter.getAllEliteStar() : campaign.getAllCampainStar()
    view.m_list_bonus.fill(BONUS_IDS, (cell, bonusID) => {
      const stars = starsForBonus(bonusID, step)
      const state = new VOChapterGateControl().checkGetStarReward(stars, bonusID, id, bElite)
      cell.name = `bonus_${bonusID}`
      cell.c_state.page = REWARD_PAGES[state]
      cell.m_txt_info.text = word('chapter_stars', stars)
      showItem(cell, row?.[`bonus${bonusID as 1 | 2 | 3}`][0], state !== StarReward.claimable)
      cell.m_click.setClick(cell, () =>
        SendRole.__cs__p_role_pvereceivebonus({ campaign: id, bElite, bonusID }),
      )
    })
  }

  /** The elite track's bonuses stand beside each campaign of their chapter. */
  private readonly hasOtherBonus = (campaign: VOCampaignInfo): boolean =>
    this.hasBonus(campaign) && !(this.isElite && chapterOf(campaign) === chapterOf(this.campaigns[this.at]))

  private readonly hasBonus = (campaign: VOCampaignInfo): boolean =>
    this.isElite
      ? store().getVOChapter(chapterOf(campaign))!.getEliteChapterStarRewardHasNotGet()
      : campaign.dueBonuses.length > 0

  /** A bonus that waits is shown first. */
  private turnToFirst(): void {
    const { isReplay } = this
    this.isReplay = false
    if (isReplay) return
    const bonusAt = this.campaigns.findIndex(this.hasBonus)
    if (bonusAt < 0) return void this.turnToNextGate()
    this.turnTo(bonusAt)
    this.isAtBonus = true
  }

  private turnToNextGate(): void {
    const { campaigns } = this
    const at = campaigns.findIndex(campaign => !this.gatesOf(campaign).every(isPassed))
    this.turnTo(at < 0 ? campaigns.length - 1 : at)
  }

  /** Unless one is named, to its first gate that is not passed. */
  private turnTo(
    at: number,
    gateAt = this.gatesOf(this.campaigns[at]).findIndex(gate => !isPassed(gate)),
  ): void {
    this.isAtBonus = false
    this.at = at
    this.gateAt = Math.max(0, gateAt)
    this.redraw()
  }

  private fight(): void {
    const campaign = this.campaigns[this.at]
    const { level, m_state } = this.gatesOf(campaign)[this.gateAt]
    const { chapter } = campaign.m_pveCampaignTableData
    const isForElite = !this.isElite || chapter === 1 || store().getVOChapter(chapter)!.isAllPassNormal()
    if (m_state === OpenState.closed)
      return void hint(isForElite ? 'chapter_gate_closed' : 'chapter_elite_closed')
    // Nobody has chosen the passed gate beside the bonus, so it costs no stamina.
    if (this.isAtBonus && m_state === OpenState.passed) return void this.turnToNextGate()
    if (!mayRun(powerOf(level.costPower))) return
    this.isReplay = m_state === OpenState.passed
    expectBattle()
    ServiceMatchControl.getInstance().requestMatch_fight(FightType.chapterGate, [
      campaign.m_pveCampaignTableData.id,
      this.gateAt,
      Number(this.isElite),
    ])
    this.lockUntil(match.Match_Fight)
  }
}
