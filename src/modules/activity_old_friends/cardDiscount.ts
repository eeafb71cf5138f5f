import { RechargeControl } from '@/modules/recharge/RechargeControl'
import { CardType } from '@/modules/task/new_monthcard/cards'
import { TaskState } from '@/modules/task/taskKinds'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { game } from '@/modules/utils/game'
import { OldFriendBackRechargeTableDataUtils } from '@/modules/utils/oldFriends'
import type { RechargeTableData } from '@/staticdata/shop'
import { ReturnTasks } from './sides'
import { VoOldFriendsMainControl } from './VoOldFriendsMainControl'

// Which month cards a returning player gets for less.

export const CHEAPER_CARDS = [CardType.luxury, CardType.ordinary] as const

export function cheaperRowOf(cardType: number): RechargeTableData | undefined {
  const products = RechargeControl.getInstance()
  return cardType === CardType.luxury
    ? products.oldFriendsVipRechargeTableData
    : products.oldFriendsNormalRechargeTableData
}

/** 0: the card can still be bought for less; 1: it can't. */
export function checkOldFriendsMonthCardState(cardType: number): 0 | 1 {
  const friends = VoOldFriendsMainControl.getInstance()
  const row = cheaperRowOf(cardType)
  if (!friends.isOpen || !friends.serverType || !row || !game.mayRecharge()) return 1
  const limit = OldFriendBackRechargeTableDataUtils.getDataByRecharge(row.id)?.rechargeNum ?? 0
  return RechargeControl.getInstance().countOf(row.id).totalNum < limit ? 0 : 1
}

/** 0: the tab of the cards is shown; 1: it isn't. */
export function checkShowOrHideCard(): 0 | 1 {
  const tasks = VOTaskControl.getInstance().getTaskListByClientType(ReturnTasks.cards)
  const isShown = tasks.length
    ? tasks.some(
        ({ state }) => state === TaskState.finished || (state === TaskState.open && game.mayRecharge()),
      )
    : CHEAPER_CARDS.some(card => !checkOldFriendsMonthCardState(card))
  return isShown ? 0 : 1
}
