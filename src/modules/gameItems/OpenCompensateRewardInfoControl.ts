import { PanelControl } from '@/common/scene/PanelControl'
import type { SubloadItem } from '@/common/subloading/ISubloading'
import { type Done, tell } from '@/engine/Callback'
import { clock } from '@/engine/clock'
import { word } from '@/globals/word'
import { UI_ViewOpenCompensateRewardInfo } from '@/guicode/viewuicode/game_items'
import { EventType } from '@/modules/activitys/EventType'
import { skipsShow } from '@/modules/activitys/kit/keepSkip'
import { BoneBase, PlayMode } from '@/modules/bone/BoneBase'
import { bonePicture } from '@/modules/bone/bonePicture'
import { GameState, GameStateControl } from '@/modules/gamestate/GameStateControl'
import { perRole } from '@/modules/gamestate/perRole'
import { HomeTopBarControl } from '@/modules/homepage/HomeTopBarControl'
import { type Drop, DropType, ItemId } from '@/modules/item_datas/itemKinds'
import { leadToPrize } from '@/modules/item_datas/unclaimed'
import { VODropItemControl } from '@/modules/item_datas/VODropItemControl'
import { VOItemBase } from '@/modules/item_datas/VOItemBase'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { VOItemFactory } from '@/modules/item_datas/VOItemFactory'
import { MeControl } from '@/modules/me_data/MeControl'
import { PlatformSdkControl, ShareAction } from '@/modules/platform_sdk/PlatformSdkControl'
import { shareScreens } from '@/modules/platform_sdk/shareScreens'
import { ClientSlot } from '@/modules/utils/ClientSlot'
import { HIDDEN_ITEM } from '@/modules/utils/drops'
import { game, Lack } from '@/modules/utils/game'
import { go } from '@/modules/utils/go'
import { root } from '@/uikit/root'
import { LogUtils } from '@/utils/LogUtils'
import { single } from '@/utils/single'
import { sumOf } from '@/utils/sumOf'
import { congratulationsId, playCongratulations } from './congratulations'
import { endsAwayFromHome } from './endsAwayFromHome'
import { flauntOf, REWARD_SHARE } from './flaunt'
import { FlyKind } from './flyItem/FlyItemControl'
import { flyMoney } from './flyItem/flyRewards'
import { RewardCells } from './RewardCells'
import { type Handler, RewardShowing } from './RewardShowing'
import { REWARDS_CLOSED, REWARDS_HIDDEN, rewardEvents } from './rewardEvents'
import { cellsOf, isWaitingBox, sortList } from './rewardItems'
import {
  priceOfMore,
  sharePrize,
  showButtons,
  showCompensations,
  showRebate,
  showSharePrize,
  showWaitingChests,
  waitingBoxes,
} from './rewardParts'
import { compensationKind, showChest, showCompensation } from './rewardRows'
import { rewardScenes } from './scenes'
import { RowState, VoCompensateShowItem } from './vos/VoCompensateShowItem'
import { WaitingBoxes } from './vos/WaitingBoxes'

type Items = readonly (VOItemBase | null | undefined)[]

/** What a duplicate is said to be worth where nothing is named for it. */
const UNNAMED_AMOUNT = 50
/** A tap that comes so soon was meant for what lay here before. */
const UNREAD_MS = 350

const bag = VOItemControl.getInstance
const drops = VODropItemControl.getInstance
const boxes = WaitingBoxes.getInstance
/** The ordinary item of the same id is the hero way's star. */
const isTrophies = ({ id, isVirtualItem }: VOItemBase): boolean => isVirtualItem && id === DropType.score

/**
 * Shows what the player has just received. Chests are left to the box opener. What comes while it is open joins what
 * it shows. Stores and handlers reach it through `showRewards.ts`.
 */
export class OpenCompensateRewardInfoControl extends PanelControl<UI_ViewOpenCompensateRewardInfo> {
  static readonly getInstance = single(
    () => new OpenCompensateRewardInfoControl(UI_ViewOpenCompensateRewardInfo, rewardScenes.rewards),
  )

  /** The patrol's choice to skip the show of its chests, kept here for the box opener. */
  skip = false
  private readonly role = perRole(() => ({ showing: new RewardShowing() }))
  private cells!: RewardCells
  private m_gongXiHuoDeBone: BoneBase | undefined
  private openedAt = 0

  private get showing(): RewardShowing {
    return this.role.showing
  }

  // --- for features ---

  /** The chest whose contents come next. */
  set boxID(id: number) {
    this.showing.m_boxID = id
  }

  /** The activity whose draw comes next. */
  set activityClientID(id: number) {
    this.showing.m_activityClientID = id
  }

  /** Experience for a line of its own. */
  set addExp(amount: number) {
    this.showing.m_addExp += amount
  }

  /** More items for the list; `updateOnShow` shows them. */
  set saveBoxItems(items: readonly VOItemBase[]) {
    this.showing.m_vecVOItemBase.push(...items)
  }

  /** What the host is told of the rewards when the player shows them off. */
  set shareObj(rewards: readonly Drop[]) {
    this.showing._shareObj = rewards
  }

  /** What comes next follows a show that has darkened the screen. */
  followShow(): void {
    this.showing.isDark = true
  }

  get m_isShareReward(): number {
    return Number(!!sharePrize())
  }

  get m_isClickBtnShare(): number {
    return Number(this.showing.isFlaunted)
  }

  /** Runs when the showing that is open or comes next is over. */
  whenSeen(handler: Done): void {
    this.showing.seenHandlers.push(handler)
  }

  /** With a handler and its cost, the player may buy the same again. */
  openCompensateReward(
    items: Items,
    _dropNum = 0,
    clickHandler?: Handler,
    chestNullHandler?: Handler,
    buyHandler?: Handler,
    costItem?: Drop | null,
  ): void {
    const { showing } = this
    const given = items.flatMap(item => item ?? [])
    showing.m_clickHandler ??= clickHandler
    showing.m_cheseNullHandler = chestNullHandler ?? showing.m_cheseNullHandler
    showing.m_buyHandler = buyHandler
    showing.m_costItem = costItem
    showing.m_scoreNum += sumOf(given.filter(isTrophies), ({ count }) => count)
    // They have a line of their own.
    showing.m_vecVOItemBase.push(...given.filter(item => !isTrophies(item)).flatMap(cellsOf))
    if (showing.m_vecVOItemBase.length) this.open()
    else this.showNothing(given.some(isWaitingBox))
  }

  /** For rewards as replies name them. */
  openCompensateRewardForT_Reward(
    rewards: readonly Drop[],
    dropNum = 0,
    isNewYear = false,
    clickHandler?: Handler,
    chestNullHandler?: Handler,
  ): void {
    const items = drops().getVecVoitemBaseByVecDropItem(
      rewards.filter(({ dropID }) => dropID !== HIDDEN_ITEM),
    )
    this.showing.m_isQQNewYear_activity = isNewYear
    this.openCompensateReward(items, dropNum, clickHandler, chestNullHandler)
  }

  /** All that a draw has brought, chests too, one cell after the other. */
  openCompensateRewardAnimation(
    prizes: readonly (VOItemBase | Drop)[] | null | undefined,
    clickHandler?: Handler,
    buyHandler?: Handler,
    costItem?: Drop | null,
  ): void {
    if (!prizes?.length) {
      LogUtils.error(
        '**************************openCompensateRewardAnimation参数出错**************************',
      )
      return
    }
    const { showing } = this
    const items = prizes.flatMap(prize =>
      prize instanceof VOItemBase ? prize : (drops().getVoItemByDropItem(prize) ?? []),
    )
    showing.m_vecVOItemBase.push(...items)
    showing.m_clickHandler = clickHandler
    showing.m_buyHandler = buyHandler
    showing.m_costItem = costItem
    showing.m_playing = true
    this.open()
  }

  /** After a skin draw: what the skins that the player had already were turned into. */
  skinAgainShowText(
    given: VOItemBase | null | undefined,
    count: number,
    names: string,
    isShown = false,
  ): void {
    const line = new VoCompensateShowItem({
      m_chooseIndex: 1,
      m_itemName: [names],
      m_typeID: given?.id ?? 0,
      m_typeIDCount: given ? count : UNNAMED_AMOUNT,
      m_show_state: given ? RowState.item : RowState.text,
      m_rep: word(given ? 'skin_describe_tips' : 'legend_describe_tips'),
    })
    this.showing.skinLine = { line, isShown }
    this.followBag()
  }

  /** Opens for rewards that the player hasn't seen to the end, such as when a battle came between. */
  checkNeedShow(): void {
    if (this.showing.m_vecVOItemBase.length && !this.isOnStage) this.open()
  }

  // --- for the scene ---

  firstFiles(): readonly SubloadItem[] {
    return bonePicture(congratulationsId())
  }

  override initOnceWhenOnShow(): void {
    const { view } = this
    const { m_itemConfirmShare: buttons } = view
    const { m_list_expression: compensations } = view.m_item_compensate
    this.cells = new RewardCells(view.m_list_reward)
    view.m_list_chest.m_listItemRender = showChest
    compensations.m_listItemProvider = compensationKind
    compensations.m_listItemRender = showCompensation
    view.m_mask.onClick(this, () => {
      if (clock.now() - this.openedAt > UNREAD_MS) this.__open_generalReward_btn_close_clickHandler()
    })
    buttons.m_btn_confirm.onClick(this, this.__open_generalReward_btn_close_clickHandler)
    buttons.m_btn_flaunt.onClick(this, this.__btn_flaunt_clickHandler)
    buttons.m_btn_buy.onClick(this, this.___on_btn_buy_clickHandler)
    view.m_txt_scoreInfo.text = word('txt_get_score_reward')
    view.m_txt_exp_info.text = word('player_role_exp_txt')
    bag().on('ITEM_CHANGE', this, this.followBag)
    shareScreens.reward = this
    endsAwayFromHome(this)
  }

  override updateOnShow(): void {
    if (!this.isOnStage) return
    const { view, showing } = this
    this.openedAt = clock.now()
    const isNew = !this.m_gongXiHuoDeBone
    if (isNew) {
      view.t_appear.play()
      if (showing.isDark) view.m_mask.alpha = 1
      else view.t_darken.play()
      playCongratulations()
    }
    HomeTopBarControl.getInstance().holdAmounts(true)
    this.congratulate()
    view.c_show_score.pageIf('score line', showing.m_scoreNum > 0)
    view.m_txt_scoreNum.text = showing.m_scoreNum
    view.c_show_exp.pageIf('experience line', showing.m_addExp > 0)
    view.m_txt_exp.text = `+${showing.m_addExp}`
    view.c_mask_close.page = 'a tap closes'
    // The tutorial lets taps through at the button alone.
    view.m_txt_close.text = game.guide.isRunning() ? '' : word('championship_text_close_view')
    showSharePrize(view.m_itemConfirmShare)
    showRebate(view, showing.m_boxID)
    this.followBag()
    this.showCells()
    if (isNew && !showing.m_playing) view.t_ask.play()
  }

  override updateOnHide(): void {
    this.cells.clear()
    HomeTopBarControl.getInstance().holdAmounts(false)
    BoneBase.removeBone(this.m_gongXiHuoDeBone)
    this.m_gongXiHuoDeBone = undefined
    // A battle was found meanwhile, or a friend has come into the player's room.
    if (GameStateControl.getInstance().typeGameState === GameState.loading) releaseGuards()
    else this.end()
  }

  // --- a showing ---

  private open(): void {
    boxes().isAutoOpen = false
    if (this.isOnStage) this.updateOnShow()
    else this.scene.showScene()
  }

  /** There is nothing to show but perhaps chests: whoever waits for the closing goes on now, or after the chests. */
  private showNothing(hasBoxes: boolean): void {
    if (hasBoxes) releaseGuards()
    else this.end()
    openNextBox()
  }

  /** Handlers run last: they may begin the next showing. */
  private end(): void {
    const ended = this.showing
    const hasBoxes = waitingBoxes() > 0
    this.role.showing = new RewardShowing()
    if (hasBoxes) this.showing.m_cheseNullHandler = ended.m_cheseNullHandler
    bag().compensateVec.length = 0
    if (!ended.isBuyingAgain) {
      releaseGuards()
      boxes().exchangeID = 0
    }
    if (ended.m_shareItem)
      PlatformSdkControl.getInstance().reportShareBehavior(ShareAction.declined, REWARD_SHARE)
    flyGains(ended)
    rewardEvents.event(REWARDS_HIDDEN, ended.m_vecVOItemBase)
    for (const handler of [ended.m_clickHandler, ...ended.seenHandlers]) tell('rewards', handler)
    if (!hasBoxes) tell('rewards', ended.m_cheseNullHandler)
    if (ended.m_isQQNewYear_activity) go.nextPopUp()
  }

  private congratulate(): void {
    const id = congratulationsId(this.showing.m_isQQNewYear_activity)
    this.m_gongXiHuoDeBone ??= BoneBase.pool.getObj()
    this.view.m_sk_loader.setDisplay(this.m_gongXiHuoDeBone.reset(id, null, PlayMode.endless))
  }

  private showCells(): void {
    const { showing } = this
    if (showing.m_boxID === ItemId.diamondChest) showing.m_playing = !skipsShow(ClientSlot.diamondChestSkips)
    if (showing.m_activityClientID === EventType.gemDraw)
      showing.m_playing = !skipsShow(ClientSlot.gemDrawSkips)
    this.holdForShow(showing.m_playing)
    this.cells.show(
      sortList(showing.m_vecVOItemBase),
      showing.m_playing ? () => this.holdForShow(false) : undefined,
    )
  }

  /** While the cells make their show, nothing takes a tap and nothing asks for one. */
  private holdForShow(isRunning: boolean): void {
    const { view } = this
    this.scene.layerMask = isRunning
    view.m_itemConfirmShare.alpha = view.m_txt_close.alpha = Number(!isRunning)
  }

  /** What depends on the bag: compensations, waiting chests, and whether the player can pay again. */
  private followBag(): void {
    if (!this.isOnStage) return
    showCompensations(this.view, this.showing)
    showWaitingChests(this.view)
    showButtons(this.view.m_itemConfirmShare, this.showing)
    this.cells.fit()
  }

  // --- buttons ---

  private ___on_btn_buy_clickHandler(): void {
    const { showing } = this
    const price = priceOfMore(showing)
    if (!price) return
    // What is claimed there would join these rewards, out of sight under that page.
    const isLedAway = leadToPrize(price.dropID, price.dropNum)
    if (!isLedAway && !bag().checkEnoughItem(price.dropID, price.dropNum, Lack.hint)) return
    boxes().isAutoOpen = true
    showing.isBuyingAgain = !isLedAway
    if (!isLedAway) tell('rewards', showing.m_buyHandler)
    this.hideScene()
  }

  private __btn_flaunt_clickHandler(): void {
    const { m_shareItem, _shareObj: rewards } = this.showing
    if (!m_shareItem) return void LogUtils.error('share item is null')
    this.showing.isFlaunted = true
    PlatformSdkControl.getInstance().shareFlauntResults({ ...flauntOf(m_shareItem), rewards })
  }

  private __open_generalReward_btn_close_clickHandler(): void {
    const hasCalledNext = this.showing.m_isQQNewYear_activity
    this.showing.money = this.cells.money
    this.hideScene()
    // A handler has brought further rewards: all else waits for these.
    if (this.showing.m_vecVOItemBase.length) return
    if (!openNextBox() && !hasCalledNext) go.nextPopUp()
    rewardEvents.event(REWARDS_CLOSED)
  }
}

/** Ends what features switch on before they ask for something. */
function releaseGuards(): void {
  game.releaseTimeBox()
  bag().setMonitorAddItem(false)
  MeControl.getInstance().stopDelayRefreshData()
}

/** Lets the box opener go on. False if no chest waits. */
function openNextBox(): boolean {
  boxes().isAutoOpen = true
  if (!waitingBoxes()) return false
  boxes().autoOpenBox()
  return true
}

function flyGains({ m_scoreNum: score, m_addExp: exp, money }: RewardShowing): void {
  flyMoney(money)
  const fly = (type: number, amount: number, kind: number): void => {
    if (amount > 0)
      MeControl.getInstance().startFlyItem(
        root.middle,
        VOItemFactory.createItemDataBy(type, true, amount),
        kind,
      )
  }
  fly(DropType.score, score, FlyKind.plain)
  fly(DropType.experience, exp, FlyKind.reward)
}
