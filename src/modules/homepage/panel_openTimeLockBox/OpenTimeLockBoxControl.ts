import { PanelControl } from '@/common/scene/PanelControl'
import { timer } from '@/engine/Timer'
import { word } from '@/globals/word'
import { UI_ViewOpenTimeLockBox } from '@/guicode/viewuicode/game_homepage'
import { VideoAdControl, watchAd } from '@/modules/Advert/VideoAdControl'
import { VideoPlace } from '@/modules/Advert/VideoPlace'
import { showChestDrops, showCost } from '@/modules/gameItems/chestViews'
import { hint } from '@/modules/hint/hint'
import { DropType } from '@/modules/item_datas/itemKinds'
import { openMonthCards } from '@/modules/mall/mallWays'
import { canPay } from '@/modules/mall/purchases'
import { MeControl } from '@/modules/me_data/MeControl'
import { SendTimeLockBox } from '@/modules/protocol/timelockbox'
import { openThemePasses } from '@/modules/themebox/themeBoxWays'
import { VoThemeBoxControl } from '@/modules/themebox/vos/VoThemeBoxControl'
import { ItemTableDataUtils } from '@/modules/utils/items'
import { setting } from '@/modules/utils/setting'
import { ItemTableData } from '@/staticdata/items'
import { DisplayUtils } from '@/utils/DisplayUtils'
import { single } from '@/utils/single'
import { TimeUtils } from '@/utils/TimeUtils'
import { homeScenes } from '../scenes'
import { OpenMode } from '../vos/timeLockRules'
import { BoxState, VOTimeLockBoxControl } from '../vos/VOTimeLockBoxControl'

/** Over the main button there is room for the queue's state, and for what skips the wait. */
const [QUEUE_HEIGHT, SKIPS_HEIGHT] = [44, 82]
/** Pages without and with the free skip: by `BoxState`, and for a full queue by the state of the queue's privilege. */
const PAGES = [
  [0, 1],
  [2, 3],
  [4, 5],
  [6, 7],
  [8, 9],
  [10, 10],
]
const QUEUE_PAGES = [
  [6, 7],
  [20, 19],
  [18, 17],
  [16, 15],
]
const LIFETIME_PAGE = 21
const me = () => MeControl.getInstance().voRole

/** A chest in a slot: what it may hold, and the ways to open it that fit its state. */
export class OpenTimeLockBoxControl extends PanelControl<UI_ViewOpenTimeLockBox> {
  static readonly getInstance = single(
    () => new OpenTimeLockBoxControl(UI_ViewOpenTimeLockBox, homeScenes.timeLockBox),
  )

  private readonly store = VOTimeLockBoxControl.getInstance()
  private positionID = 0

  openScene(positionID: number): void {
    this.positionID = positionID
    this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    const { view } = this
    view.m_btn_open.onClick(this, () =>
      this.receive(me().lifeTimeCard ? OpenMode.lifetimeCard : OpenMode.ready),
    )
    view.m_btn_cost1.onClick(this, () => this.skip(OpenMode.diamonds))
    view.m_btn_key.onClick(this, () => this.skip(OpenMode.key))
    view.m_btn_cost2.onClick(this, () => watchAd(VideoPlace.lockedChest, () => this.receive(OpenMode.ad)))
    view.m_btn_timeUnlock.onClick(this, () => this.begin('__cs__p_role_timelockboxbegin'))
    view.m_btn_line_up.onClick(this, () => this.begin('__cs__p_role_timelockboxbeginwait'))
    view.m_btn_buyVip.onClick(this, openThemePasses)
    view.m_btn_buyLift.onClick(this, this.offerLifetimeCard)
    view.m_btn_leave.onClick(this, () => {
      hint('time_lock_line_needs_card')
      this.openCards()
    })
  }

  override updateOnShow(): void {
    const { view } = this
    const boxID = this.store.boxAt(this.positionID)?.boxID ?? 0
    view.m_txt_name.text = ItemTableDataUtils.getName(boxID)
    view.m_loader_box.url = ItemTableData.getData(boxID)?.icon ?? ''
    showChestDrops(boxID, view.m_itemMoneyList, view.m_itemHeroList, view.m_item_preview)
    this.watch(this.store, 'TIME_LOCK_CHANGE')
  }

  protected override draw(): void {
    const { view } = this
    const box = this.store.boxAt(this.positionID)
    if (!box) return
    const theme = VoThemeBoxControl.getInstance()
    const state = this.store.changeOpneBoxState(box)
    const left = this.store.secondsLeft(box)
    const { freeSkips } = this.store
    const pages = state === BoxState.queueFull ? QUEUE_PAGES[theme.openBoxQueueState()] : PAGES[state]
    view.c_open_type.selectedIndex = me().lifeTimeCard
      ? LIFETIME_PAGE
      : pages[Number(this.store.hasFreeSkip(box) && VideoAdControl.getInstance().isOffered)]
    view.m_txt_time.text = TimeUtils.formater3(left)
    view.m_txt_vip_time.text = theme.openBoxQueueState()
      ? word('time_lock_queue_left', TimeUtils.formaterTwoUnit(theme.getAutoQueueLeftTime()))
      : word('time_lock_queue_full')
    view.m_btn_leave.visible = !this.store.isLineOpen
    showCost(view.m_btn_cost1, this.store.getCostDropItem(OpenMode.diamonds, left))
    view.m_btn_cost2.title = word('time_lock_free', freeSkips.left, freeSkips.most)
    showCost(view.m_btn_key, this.store.getCostDropItem(OpenMode.key, left))
    // A key also buys a golden chest: for a wait that a few diamonds end, it would be wasted.
    view.m_btn_key.visible = left > setting('time_lock_box_key_seconds') / 2
    const unused =
      (view.m_txt_vip_time.shown ? 0 : QUEUE_HEIGHT) + (view.m_btn_cost1.shown ? 0 : SKIPS_HEIGHT)
    view.height = view.designHeight - unused
    DisplayUtils.centerGObjectByStage(view)
    timer.once(1000, this, this.redraw)
  }

  private begin(request: '__cs__p_role_timelockboxbegin' | '__cs__p_role_timelockboxbeginwait'): void {
    this.hideScene()
    SendTimeLockBox[request]({ positionID: this.positionID })
  }

  private skip(mode: number): void {
    const box = this.store.boxAt(this.positionID)
    const cost = box && this.store.getCostDropItem(mode, this.store.secondsLeft(box))
    if (cost && canPay([{ dropType: DropType.item, dropID: cost.id, dropNum: cost.count }]))
      this.receive(mode)
  }

  private receive(mode: number): void {
    this.store.SendTimeLockBoxRecieve(this.positionID, mode)
    this.hideScene()
  }

  private offerLifetimeCard(): void {
    const needed = setting('fightspeed_limit_score')
    if (me().maxScore < needed) hint('fightspeed_buy_lift_socre_alert', needed)
    else this.openCards()
  }

  /** The lifetime card opens chests at once; the luxury card keeps those that find no slot. */
  private openCards(): void {
    this.hideScene()
    openMonthCards()
  }
}
