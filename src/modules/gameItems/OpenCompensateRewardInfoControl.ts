import { PanelControl } from '@/common/scene/PanelControl'
import { type Done, tell } from '@/engine/Callback'
import { clock } from '@/engine/clock'
import { word } from '@/globals/word'
import { UI_ViewOpenCompensateRewardInfo } from '@/guicode/viewuicode/game_items'
import { VoOpenBoxRebateControl } from '@/modules/activity_openbox_rebate/VoOpenBoxRebateControl'
import { EventType } from '@/modules/activitys/EventType'
import { skipsShow } from '@/modules/activitys/kit/keepSkip'
import { BoneBase, PlayMode } from '@/modules/bone/BoneBase'
import { GameState, GameStateControl } from '@/modules/gamestate/GameStateControl'
import { perRole } from '@/modules/gamestate/perRole'
import { HomeTopBarControl } from '@/modules/homepage/HomeTopBarControl'
import { type Drop, DropType, ItemId } from '@/modules/item_datas/itemKinds'
import { leadToPrize } from '@/modules/item_datas/unclaimed'
import { VODropItemControl } from '@/modules/item_datas/VODropItemControl'
import { type RealItem, VOItemBase } from '@/modules/item_datas/VOItemBase'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { VOItemFactory } from '@/modules/item_datas/VOItemFactory'
import { mallOnStage } from '@/modules/mall/mallTabs'
import { MeControl } from '@/modules/me_data/MeControl'
import { PlatformSdkControl, ShareAction } from '@/modules/platform_sdk/PlatformSdkControl'
import { SHARE_TASKS, shareScreens } from '@/modules/platform_sdk/shareScreens'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { ClientSlot } from '@/modules/utils/ClientSlot'
import { DropTableDataUtils, HIDDEN_ITEM } from '@/modules/utils/drops'
import { game, Lack } from '@/modules/utils/game'
import { go } from '@/modules/utils/go'
import { setting } from '@/modules/utils/setting'
import { ItemTableData } from '@/staticdata/items'
import { root } from '@/uikit/root'
import { LogUtils } from '@/utils/LogUtils'
import { single } from '@/utils/single'
import { sumOf } from '@/utils/sumOf'
import { congratulationsId, playCongratulations } from './congratulations'
import { endsAwayFromHome } from './endsAwayFromHome'
import { canFlaunt, flauntOf, isWorthFlaunting, REWARD_SHARE } from './flaunt'
import { FlyKind } from './flyItem/FlyItemControl'
import { flyMoney, type Money } from './flyItem/flyRewards'
import { RewardCells } from './RewardCells'
import { REWARDS_CLOSED, REWARDS_HIDDEN, rewardEvents } from './rewardEvents'
import { cellsOf, isWaitingBox, sortList } from './rewardItems'
import { compensationKind, showChest, showCompensation } from './rewardRows'
import { rewardScenes } from './scenes'
import { isGrowingPartner, RowState, VoCompensateShowItem } from './vos/VoCompensateShowItem'
import { WaitingBoxes } from './vos/WaitingBoxes'

const sharePrize = (): number => VOTaskControl.getInstance().sharePrizeOf(SHARE_TASKS.reward)

type Handler = Done | null | undefined
type Items = readonly (VOItemBase | null | undefined)[]

/** Pages of the buy button, by the item that pays. */
const BUY_STYLES: Readonly<Record<number, number>> = { 20: 0, 12: 1, 13: 1, 41: 2, 51: 3 }
const OTHER_STYLE = 4
const SKIN_STYLE = 2
/** What a duplicate is said to be worth where nothing is named for it. */
const UNNAMED_AMOUNT = 50
/** A tap that comes so soon was meant for what lay here before. */
const UNREAD_MS = 350
/** Two lines of compensation; more are scrolled. */
const MOST_COMPENSATION_HEIGHT = 140

const bag = VOItemControl.getInstance
const drops = VODropItemControl.getInstance
/** The ordinary item of the same id is the hero way's star. */
const isTrophies = ({ id, isVirtualItem }: VOItemBase): boolean => isVirtualItem && id === DropType.score
const boxes = WaitingBoxes.getInstance
const waitingBoxes = (): number => boxes().getBagTypeBoxNum()

/** All that holds from an entry until the pop-up hides. */
class Showing {
  m_vecVOItemBase: VOItemBase[] = []
  m_scoreNum = 0
  m_addExp = 0
  m_clickHandler: Handler
  /** These run too once the rewards were seen. */
  seenHandlers: Done[] = []
  /** Runs when the last of the waiting chests has been seen, so it may outlast its showing. */
  m_cheseNullHandler: Handler
  m_buyHandler: Handler
  m_costItem: Drop | null | undefined
  m_boxID = 0
  m_activityClientID = 0
  m_isQQNewYear_activity = false
  /** The cells are to make a show of coming in. */
  m_playing = false
  m_shareItem: RealItem | undefined
  isFlaunted = false
  /** The same is being bought again from here: as the pop-up hides, the guard against a second tap stays. */
  isBuyingAgain = false
  /** What a skin draw says in place of the bag's compensations. */
  skinLine: { readonly line: VoCompensateShowItem; readonly isShown: boolean } | undefined
  _shareObj: readonly Drop[] = []
  /** Gold and diamonds, with where their cells stood when the player closed it. */
  money: Money = []
}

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
  private readonly role = perRole(() => ({ showing: new Showing() }))
  private cells!: RewardCells
  private m_gongXiHuoDeBone: BoneBase | undefined
  private openedAt = 0

  private get showing(): Showing {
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
    view.m_txt_close.text = word('championship_text_close_view')
    bag().on('ITEM_CHANGE', this, this.followBag)
    shareScreens.reward = this
    endsAwayFromHome(this)
  }

  override updateOnShow(): void {
    if (!this.isOnStage) return
    const { view, showing } = this
    this.openedAt = clock.now()
    if (!this.m_gongXiHuoDeBone) {
      view.t_appear.play()
      playCongratulations()
    }
    HomeTopBarControl.getInstance().holdAmounts(true)
    this.congratulate()
    view.c_show_score.selectedIndex = Number(showing.m_scoreNum > 0)
    view.m_txt_scoreNum.text = showing.m_scoreNum
    view.c_show_exp.selectedIndex = Number(showing.m_addExp > 0)
    view.m_txt_exp.text = `+${showing.m_addExp}`
    view.c_mask_close.selectedIndex = 0
    this.updateShareRewardState()
    this.setRewardTips()
    this.followBag()
    this.showCells()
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
    this.role.showing = new Showing()
    if (hasBoxes) this.showing.m_cheseNullHandler = ended.m_cheseNullHandler
    bag().compensateVec.length = 0
    if (!ended.isBuyingAgain) releaseGuards()
    if (!ended.isBuyingAgain) boxes().exchangeID = 0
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
    this.showCompensations()
    this.updateChestList()
    this._change_button_state()
    this.cells.fit()
  }

  private showCompensations(): void {
    const { m_item_compensate: panel, c_compensate } = this.view
    const { m_list_expression: list } = panel
    const { skinLine, m_vecVOItemBase: shown } = this.showing
    const partners = new VoCompensateShowItem({ m_chooseIndex: 1, m_show_state: RowState.partner })
    // Rewards that came without a pop-up, as after a battle, leave theirs behind.
    const own = bag().compensateVec.filter(({ m_compensateItemID }) =>
      shown.some(({ id }) => id === m_compensateItemID),
    )
    const lines = own.some(
      // Who has just reached the top has nothing turned into anything either.
      ({ m_compensateItemID: id, compensateVec }) => !compensateVec.length || isGrowingPartner(id),
    )
      ? [partners]
      : VoCompensateShowItem.getResetItemDataByItemType(own)
    c_compensate.selectedIndex = Number(skinLine ? skinLine.isShown : lines.length > 0)
    list.dataSource = skinLine ? [skinLine.line] : lines
    panel.height = Math.min(MOST_COMPENSATION_HEIGHT, list.scrollPane!.contentHeight)
  }

  private updateChestList(): void {
    const { view } = this
    const count = waitingBoxes()
    view.c_waitchest.selectedIndex = Number(count > 0)
    view.m_list_chest.dataSource = count ? boxes().getSortChestList() : undefined
    view.m_txt_chestNum.text = word('gongxi_left_chest', count)
  }

  updateShareRewardState(): void {
    if (!this.isOnStage) return
    const { m_itemConfirmShare: buttons } = this.view
    const [prize] = DropTableDataUtils.getVecShowDropItemList(sharePrize())
    buttons.c_isgetsharereward.selectedIndex = prize ? 0 : 1
    buttons.m_loader_share_reward.url = prize instanceof VOItemBase ? prize.getIcon(true) : ''
    buttons.m_txt_share_num.text = `x${prize?.count ?? 0}`
  }

  private setRewardTips(): void {
    const { view } = this
    const { m_boxID } = this.showing
    const rebate = VoOpenBoxRebateControl.getInstance().rebateOf(m_boxID)
    const missing = rebate ? rebate.needed - rebate.opened : 0
    const isSpecial = !!rebate && m_boxID === ItemId.diamondChest
    view.c_show_reward_tip.selectedIndex = Number(!!rebate)
    view.c_special_box_txt.selectedIndex = Number(isSpecial)
    view.m_txt_reward_tips.text = word(missing > 0 ? 'openbox_rebate_text1' : 'openbox_rebate_text2')
    view.m_txt_reward_num.text = missing > 0 ? missing : ''
    view.m_box_10311.text = isSpecial ? word('openbox_rebate_special_10311') : ''
  }

  // --- the bottom row ---

  private _change_button_state(): void {
    const { showing } = this
    const best = canFlaunt() && !waitingBoxes() ? showing.m_vecVOItemBase.find(isWorthFlaunting) : undefined
    const price = showing.m_buyHandler ? this.price : undefined
    if (best && !showing.m_shareItem)
      PlatformSdkControl.getInstance().reportShareBehavior(ShareAction.offered, REWARD_SHARE)
    showing.m_shareItem = best
    if (price) this.__set_buy_again_button(price)
    this.view.m_itemConfirmShare.c_btn_num.selectedIndex = (best ? 1 : 0) + (price ? 2 : 0)
  }

  /** Of buying again. */
  private get price(): Drop | undefined {
    const { m_costItem: cost, m_boxID } = this.showing
    const isFive = m_boxID === ItemId.diamondChest && mallOnStage.boughtFive
    const times = isFive ? setting('open_box_rebate_five_num') : 1
    return cost ? { ...cost, dropNum: cost.dropNum * times } : undefined
  }

  private __set_buy_again_button({ dropID, dropNum }: Drop): void {
    const { m_btn_buy: button } = this.view.m_itemConfirmShare
    const row = ItemTableData.getData(dropID)
    const style = row ? (BUY_STYLES[dropID] ?? OTHER_STYLE) : 0
    button.c_buy_again_tyoe.selectedIndex = this.showing.skinLine?.line.m_typeID ? SKIN_STYLE : style
    button.icon = row?.icon_small ?? ''
    button.m_txt_num.text = dropNum
    button.m_txt_num_lack.text = dropNum
    button.c_enough.selectedIndex = bag().checkEnoughItem(dropID, dropNum) ? 0 : 1
  }

  private ___on_btn_buy_clickHandler(): void {
    const { showing, price } = this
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

function flyGains({ m_scoreNum: score, m_addExp: exp, money }: Showing): void {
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
