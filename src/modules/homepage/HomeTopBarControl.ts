import { clock } from '@/engine/clock'
import { timer } from '@/engine/Timer'
import { withCommas } from '@/engine/text/withCommas'
import { PageGlobals } from '@/globals/PageGlobals'
import type { UI_ItemMoney } from '@/guicode/viewuicode/basic_component'
import type { UI_ItemHomeCup, UI_ViewGameHome } from '@/guicode/viewuicode/game_home'
import { VOItemExpControl } from '@/modules/gameRole/vos/VOItemExpControl'
import { VOItemRoleScoreControl } from '@/modules/gameRole/vos/VOItemRoleScoreControl'
import { perRole } from '@/modules/gamestate/perRole'
import { HomeTab } from '@/modules/home/homeTabs'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { VOItemFactory } from '@/modules/item_datas/VOItemFactory'
import { openMall } from '@/modules/mall/mallWays'
import { ShelfId } from '@/modules/mall/ShelfId'
import { MeControl } from '@/modules/me_data/MeControl'
import { VORedPointClientControl } from '@/modules/redpoint/VORedPointClientControl'
import { game } from '@/modules/utils/game'
import { go } from '@/modules/utils/go'
import { setting } from '@/modules/utils/setting'
import type { ProgressBar } from '@/uikit/ProgressBar'
import type { TextField } from '@/uikit/TextField'
import { single } from '@/utils/single'
import { countUp } from './countUp'

/** Level and experience come in two messages: the bar waits for both. */
const EXP_DELAY_MS = 100
/** The amounts wait for rewards that are asked for or flying, but no longer than this. */
const MOST_WAIT_MS = 4000
const LOOK_AGAIN_MS = 100
/** So soon after an amount has risen, the window opens that shows what has brought it. */
const PRIZE_WINDOW_MS = 150
const SETTINGS_GAP = 4

/** Who the player is and what they have, above every page of home. What rises counts up. */
export class HomeTopBarControl {
  static readonly getInstance = single(() => new HomeTopBarControl())

  readonly DEFAULT_COST1 = setting('item_id_gold')
  readonly DEFAULT_COST2 = setting('item_id_diamond')

  declare private view: UI_ViewGameHome
  /** What the bar shows or is counting to. What it has never shown of this role, it shows at once. */
  private readonly role = perRole(() => ({
    costs: [this.DEFAULT_COST1, this.DEFAULT_COST2],
    amounts: new Map<UI_ItemMoney, { id: number; count: number }>(),
    score: undefined as number | undefined,
    growth: undefined as { level: number; exp: number } | undefined,
    /** The level on the badge, which changes when the bar has filled. */
    shownLevel: 0,
    /** By the engine's clock: when the last flying reward lands, and since when the amounts wait. */
    landing: 0,
    waitingSince: undefined as number | undefined,
    isHeld: false,
  }))

  initOnceWhenOnShow(view: UI_ViewGameHome): void {
    this.view = view
    const { m_item_cup: cup, m_btn_setting: settings } = view
    cup.m_progress_roleExp.title = ''
    for (const one of [cup, view.m_panel_userInfo]) one.onClick(this, () => go.profile())
    for (const [at, slot] of [view.m_item_gold, view.m_item_dimand].entries())
      slot.onClick(this, () => {
        const id = this.role.costs[at]
        // The shop has none of what an event's page shows here, and may be closed on this host.
        const isSold = [this.DEFAULT_COST1, this.DEFAULT_COST2].includes(id)
        if (!isSold || PageGlobals.getIOSShieldingRecharge()) go.itemInfo(id)
        else if (id === this.DEFAULT_COST1) openMall(ShelfId.gold)
        else if (game.mayRecharge()) openMall(ShelfId.diamonds)
        else go.homeTab(HomeTab.shop)
      })
    VORedPointClientControl.getInstance().on('SETTING_NEWS', this, this.updateSettingRedPoint)
    settings.visible = true
    settings.onClick(this, () => go.settings())
    cup.width = settings.x - SETTINGS_GAP - cup.x
  }

  private get isOnStage(): boolean {
    return !!this.view?.parent
  }

  updateData(): void {
    if (!this.isOnStage) return
    const me = MeControl.getInstance()
    const { m_itemHead: head, m_txt_name: name } = this.view.m_panel_userInfo
    name.text = me.voRole.playName
    head.m_loader_head.url = me.getHeadIcon()
    head.m_loader_frame.url = me.getHeadFrameIcon()
    this.updateSettingRedPoint()
    this.updateAmounts()
  }

  /** A reward sets out, and lands in so many milliseconds. */
  awaitLanding(ms: number): void {
    this.role.landing = Math.max(this.role.landing, clock.now() + ms)
  }

  /** Whether a reward is on its way to the bar. */
  get awaitsLanding(): boolean {
    return clock.now() < this.role.landing
  }

  /** While the player looks at what they have got, its way to the bar is still to come. */
  holdAmounts(isHeld: boolean): void {
    this.role.isHeld = isHeld
  }

  private updateAmounts(): void {
    const { role } = this
    const me = MeControl.getInstance()
    if (role.waitingSince === undefined && this.hasRisen()) this.awaitLanding(PRIZE_WINDOW_MS)
    const isComing =
      role.isHeld || me.DelayRefreshData || me.voRole.updateRewardList.length > 0 || this.awaitsLanding
    role.waitingSince = isComing && role.growth ? (role.waitingSince ?? clock.now()) : undefined
    if (role.waitingSince !== undefined && role.isHeld) role.waitingSince = clock.now()
    if (role.waitingSince !== undefined && clock.now() < role.waitingSince + MOST_WAIT_MS) {
      timer.once(LOOK_AGAIN_MS, this, this.updateAmounts)
      return
    }
    role.waitingSince = undefined
    this.updateCostItem(...role.costs)
    this.updateScore()
    if (this.role.growth) timer.once(EXP_DELAY_MS, this, this.updateExp)
    else this.updateExp()
  }

  private hasRisen(): boolean {
    for (const { id, count } of this.role.amounts.values())
      if (VOItemControl.getInstance().getCountByStaticId(id) > count) return true
    return false
  }

  updateSettingRedPoint(): void {
    if (!this.isOnStage) return
    const hasNews = VORedPointClientControl.getInstance().getRedPointSettingMain()
    this.view.m_btn_setting.m_redpoint.c_isShow.pageIf('shown', hasNews)
  }

  // --- the two currencies ---

  /** Shows other items in the two slots while a shop needs them; without ids gold and diamonds again. */
  resetCostItem(id1 = this.DEFAULT_COST1, id2 = this.DEFAULT_COST2): void {
    this.role.costs = [id1, id2]
    this.updateCostItem(id1, id2)
  }

  /** An id of 0 leaves its slot as it is. */
  updateCostItem(id1 = this.DEFAULT_COST1, id2 = this.DEFAULT_COST2): void {
    if (!this.isOnStage) return
    this.showAmount(this.view.m_item_gold, id1)
    this.showAmount(this.view.m_item_dimand, id2)
  }

  udpateGold(): void {
    this.updateCostItem(this.role.costs[0], 0)
  }

  udpateDiamond(): void {
    this.updateCostItem(0, this.role.costs[1])
  }

  private showAmount(slot: UI_ItemMoney, id: number): void {
    const bag = VOItemControl.getInstance()
    const count = bag.getCountByStaticId(id)
    const before = this.role.amounts.get(slot)
    if (!id || (before?.id === id && before.count === count)) return
    const item = bag.getItemByStaticId(id) ?? VOItemFactory.createItemDataBy(id, false, 0)
    if (!item) return
    this.role.amounts.set(slot, { id, count })
    slot.m_loader_icon.url = item.getIcon(true)
    this.addNumAnim(slot.m_txt_num, before?.id === id ? Number(slot.m_txt_num.text) : count, count)
  }

  // --- trophies ---

  updateScore(): void {
    const me = MeControl.getInstance()
    const { score } = me.voRole
    const before = this.role.score
    // Below 0 the server has not told them yet.
    if (!this.isOnStage || score < 0 || score === before) return
    this.role.score = score
    const { m_txt_cup: text, m_progress_exp: bar, m_loader_level: badge } = this.view.m_item_cup
    const { isTop, nextMax, nextValue } = VOItemRoleScoreControl.getInstance().getNextRoleScore()
    const target = isTop ? 1 : nextValue
    const isAtOnce = before === undefined
    this.addNumAnim(text, isAtOnce ? score : Number(text.text), score)
    badge.url = me.getLevelIcon()
    bar.max = isTop ? 1 : nextMax
    this.addProgressValue(bar, isAtOnce || isTop ? target : bar.value, target)
  }

  // --- level and experience ---

  updateExp(): void {
    const { level, exp } = MeControl.getInstance().voRole
    const { growth, shownLevel } = this.role
    if (!this.isOnStage || (growth?.level === level && growth.exp === exp)) return
    this.role.growth = { level, exp }
    if (growth && level >= shownLevel)
      this.checkExp(shownLevel, this.view.m_item_cup.m_progress_roleExp.value, level, exp)
    else this.showLevel(level, exp)
  }

  /** After a rise the bar of the old level fills; in the second phase that of the new level grows from nothing. */
  checkExp(oldLevel: number, oldExp: number, level: number, exp: number, isSecondPhase = false): void {
    if (isSecondPhase) this.showLevel(level, 0)
    else if (level <= oldLevel) this.showLevel(level, oldExp)
    else {
      const full = VOItemExpControl.getInstance().getLevelData(oldLevel)?.maxExp ?? oldExp
      this.countExp(oldExp, full, () => this.checkExp(oldLevel, oldExp, level, exp, true))
    }
  }

  private showLevel(level: number, fromExp: number): void {
    const { m_itemLv: badge, m_progress_roleExp: bar, m_txtExp: texts } = this.view.m_item_cup
    const {
      isMax = true,
      maxExp = 1,
      currentExp = 0,
    } = VOItemExpControl.getInstance().getLevelData(level) ?? {}
    this.role.shownLevel = level
    badge.m_txt_lv.text = level
    bar.max = isMax ? 1 : maxExp
    texts.m_txt_max.text = `/${isMax ? '-' : withCommas(maxExp)}`
    if (isMax) {
      this.countExp(1, 1)
      texts.m_txt_num.text = '-'
    } else this.countExp(fromExp, currentExp)
  }

  private countExp(from: number, to: number, done?: () => void): void {
    const { m_progress_roleExp: bar, m_txtExp: texts } = this.view.m_item_cup
    this.addNumAnimExp(texts.m_txt_num, from, to)
    this.addProgressValueExp(bar, from, to, done)
  }

  // --- counting, also for others ---

  addNumAnim(text: TextField, from: number, to: number): void {
    countUp(text, from, to, value => (text.text = value))
  }

  addProgressValue(bar: ProgressBar, from: number, to: number, done?: () => void): void {
    countUp(bar, from, to, value => (bar.value = value), done)
  }

  readonly addNumAnimExp = this.addNumAnim
  readonly addProgressValueExp = this.addProgressValue

  // --- where rewards fly ---

  /** The ids of the items in the two slots. */
  get shownItems(): readonly number[] {
    return this.role.costs
  }

  getUIItemCup(): UI_ItemHomeCup | undefined {
    return this.view?.m_item_cup
  }

  getUIItemGold(): UI_ItemMoney | undefined {
    return this.view?.m_item_gold
  }

  getUIItemDiamond(): UI_ItemMoney | undefined {
    return this.view?.m_item_dimand
  }
}
