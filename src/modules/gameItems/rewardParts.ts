import { word } from '@/globals/word'
import type {
  UI_ItemConfirmShare,
  UI_ViewOpenCompensateRewardInfo as View,
} from '@/guicode/viewuicode/game_items'
import { VoOpenBoxRebateControl } from '@/modules/activity_openbox_rebate/VoOpenBoxRebateControl'
import { type Drop, ItemId } from '@/modules/item_datas/itemKinds'
import { VOItemBase } from '@/modules/item_datas/VOItemBase'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { mallOnStage } from '@/modules/mall/mallTabs'
import { PlatformSdkControl, ShareAction } from '@/modules/platform_sdk/PlatformSdkControl'
import { SHARE_TASKS } from '@/modules/platform_sdk/shareScreens'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { DropTableDataUtils } from '@/modules/utils/drops'
import { setting } from '@/modules/utils/setting'
import { ItemTableData } from '@/staticdata/items'
import { canFlaunt, isWorthFlaunting, REWARD_SHARE } from './flaunt'
import type { RewardShowing } from './RewardShowing'
import { isGrowingPartner, RowState, VoCompensateShowItem } from './vos/VoCompensateShowItem'
import { WaitingBoxes } from './vos/WaitingBoxes'

// What the reward pop-up shows beside the rewards themselves.

/** Pages of the buy button, by the item that pays. */
const BUY_STYLES: Readonly<Record<number, number>> = { 20: 0, 12: 1, 13: 1, 41: 2, 51: 3 }
const OTHER_STYLE = 4
const SKIN_STYLE = 2
/** Two lines of compensation; more are scrolled. */
const MOST_COMPENSATION_HEIGHT = 140

const boxes = WaitingBoxes.getInstance

export const waitingBoxes = (): number => boxes().getBagTypeBoxNum()

export const sharePrize = (): number => VOTaskControl.getInstance().sharePrizeOf(SHARE_TASKS.reward)

export function showSharePrize(buttons: UI_ItemConfirmShare): void {
  const [prize] = DropTableDataUtils.getVecShowDropItemList(sharePrize())
  buttons.c_isgetsharereward.pageIf('share reward shown', prize)
  buttons.m_loader_share_reward.url = prize instanceof VOItemBase ? prize.getIcon(true) : ''
  buttons.m_txt_share_num.text = `x${prize?.count ?? 0}`
}

/** How many more of these chests bring one back. */
export function showRebate(view: View, boxID: number): void {
  const rebate = VoOpenBoxRebateControl.getInstance().rebateOf(boxID)
  const missing = rebate ? rebate.needed - rebate.opened : 0
  const isSpecial = !!rebate && boxID === ItemId.diamondChest
  view.c_show_reward_tip.pageIf('rebate tip', rebate)
  view.c_special_box_txt.pageIf('special tip', isSpecial)
  view.m_txt_reward_tips.text = word(missing > 0 ? 'openbox_rebate_text1' : 'openbox_rebate_text2')
  view.m_txt_reward_num.text = missing > 0 ? missing : ''
  view.m_box_10311.text = isSpecial ? word('openbox_rebate_special_10311') : ''
}

export function showWaitingChests(view: View): void {
  const count = waitingBoxes()
  view.c_waitchest.pageIf('chests waiting', count > 0)
  view.m_list_chest.dataSource = count ? boxes().getSortChestList() : undefined
  view.m_txt_chestNum.text = word('gongxi_left_chest', count)
}

export function showCompensations(view: View, { skinLine, m_vecVOItemBase: shown }: RewardShowing): void {
  const { m_item_compensate: panel, c_compensate } = view
  const { m_list_expression: list } = panel
  const lines = skinLine ? [skinLine.line] : compensationsOf(shown)
  c_compensate.pageIf('duplicates compensated', skinLine ? skinLine.isShown : lines.length > 0)
  list.dataSource = lines
  panel.height = Math.min(MOST_COMPENSATION_HEIGHT, list.scrollPane!.contentHeight)
}

function compensationsOf(shown: readonly VOItemBase[]): VoCompensateShowItem[] {
  // Rewards that came without a pop-up, as after a battle, leave theirs behind.
  const own = VOItemControl.getInstance().compensateVec.filter(({ m_compensateItemID }) =>
    shown.some(({ id }) => id === m_compensateItemID),
  )
  const hasPartner = own.some(
    // Who has just reached the top has nothing turned into anything either.
    ({ m_compensateItemID: id, compensateVec }) => !compensateVec.length || isGrowingPartner(id),
  )
  return hasPartner
    ? [new VoCompensateShowItem({ m_chooseIndex: 1, m_show_state: RowState.partner })]
    : VoCompensateShowItem.getResetItemDataByItemType(own)
}

/** Beside the one that closes: showing off the best reward, and buying the same again. */
export function showButtons(buttons: UI_ItemConfirmShare, showing: RewardShowing): void {
  const best = canFlaunt() && !waitingBoxes() ? showing.m_vecVOItemBase.find(isWorthFlaunting) : undefined
  const price = showing.m_buyHandler ? priceOfMore(showing) : undefined
  if (best && !showing.m_shareItem)
    PlatformSdkControl.getInstance().reportShareBehavior(ShareAction.offered, REWARD_SHARE)
  showing.m_shareItem = best
  if (price) showPrice(buttons, price, !!showing.skinLine?.line.m_typeID)
  buttons.c_btn_num.selectedIndex = (best ? 1 : 0) + (price ? 2 : 0)
}

/** Of buying the same again. */
export function priceOfMore({ m_costItem: cost, m_boxID }: RewardShowing): Drop | undefined {
  const isFive = m_boxID === ItemId.diamondChest && mallOnStage.boughtFive
  const times = isFive ? setting('open_box_rebate_five_num') : 1
  return cost ? { ...cost, dropNum: cost.dropNum * times } : undefined
}

function showPrice(
  { m_btn_buy: button }: UI_ItemConfirmShare,
  { dropID, dropNum }: Drop,
  isSkin: boolean,
): void {
  const row = ItemTableData.getData(dropID)
  const style = row ? (BUY_STYLES[dropID] ?? OTHER_STYLE) : 0
  button.c_buy_again_tyoe.selectedIndex = isSkin ? SKIN_STYLE : style
  button.icon = row?.icon_small ?? ''
  button.m_txt_num.text = dropNum
  button.m_txt_num_lack.text = dropNum
  button.c_enough.pageIf('can be paid', VOItemControl.getInstance().checkEnoughItem(dropID, dropNum))
}
