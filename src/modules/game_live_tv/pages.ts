/*
 * Turns live tasks and goods into the rows that the live TV's lists show. Tasks pass through
 * shown, which adjusts units and locks, and are then put in order. Shop exchanges and event gears
 * both become packs by way of packOf, so one list can show either; they differ in where the stock
 * comes from and in what buying calls.
 */
import { word } from '@/globals/word'
import type { UI_ItemTask } from '@/guicode/viewuicode/basic_component'
import type { UI_ItemGear } from '@/guicode/viewuicode/game_activity'
import { EventType } from '@/modules/activitys/EventType'
import { gearsOf } from '@/modules/activitys/gears'
import { buyGear } from '@/modules/activitys/kit/gearShelf'
import { type Pack, showPack, stockText } from '@/modules/activitys/kit/packRow'
import { VOActivityControl } from '@/modules/activitys/vos/VOActivityControl'
import { hint } from '@/modules/hint/hint'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { LiveControl } from '@/modules/live/LiveControl'
import { LiveCount, LiveTasks } from '@/modules/live/liveTasks'
import { buyExchange } from '@/modules/mall/purchases'
import { confirmGoods, itemOfDrop, limitOf } from '@/modules/mall/shelves/wares'
import { VOExchangeControl } from '@/modules/mall/vo/VOExchangeControl'
import { inTaskOrder, type ShownTask, showTask } from '@/modules/panels/showTask'
import { shownTask } from '@/modules/task/shownTask'
import type { VOTask } from '@/modules/task/vo/VOTask'
import { setting } from '@/modules/utils/setting'
import type { UIList } from '@/uikit/uikit_extension_core/UIList'
import { liveTasksOf, VoLiveTvActivityControl } from './VoLiveTvActivityControl'

// The lists of the live TV's tabs.

/** On which a stream can still count for the week. */
function daysLeft(): number {
  // Today counts only if the player hasn't streamed yet: with 3 days to come that makes 4,
  // otherwise 3. No running activity gives 0 days to come.
  const { daysToCome = 0 } = VOActivityControl.getInstance().running(EventType.liveTasks) ?? {}
  return daysToCome + Number(!LiveControl.getInstance().hasStreamedToday)
}

/** Time is counted in seconds and shown in minutes. */
function shown(task: VOTask): ShownTask {
  const { showType, clientType } = task.tableData
  const isLocked =
    showType === LiveTasks.higher && !VoLiveTvActivityControl.getInstance().checkFinishAllNormalTask()
  // The later spreads override what shownTask gave, so their order matters. For 150 of 600 seconds
  // the count is 2, the exact count 2.5 and the goal 10. A chain task at 1 of 5 still needs 4
  // days, so with 3 left it is over. A locked task answers a claim with the hint.
  return {
    ...shownTask(task),
    ...(clientType === LiveCount.seconds && {
      count: Math.floor(task.fenzi / 60),
      exactCount: task.fenzi / 60,
      goal: task.fenmu / 60,
    }),
    isOver: showType === LiveTasks.continuous && task.fenmu - task.fenzi > daysLeft(),
    ...(isLocked && { isLocked, claim: () => hint('live_tv_higher_locked') }),
  }
}

/** A chain of tasks stays in its order, but for those that were claimed. */
export function showLiveTasks(list: UIList<UI_ItemTask>, showType: number): void {
  // Sorting makes a copy, as the list belongs to the task control.
  const tasks = liveTasksOf(showType)
    .toSorted((a, b) => a.id - b.id)
    .map(shown)
  const isChain = showType === LiveTasks.continuous
  // The sort is stable, so claimed tasks move to the end and both halves keep their order by ID.
  list.fill(isChain ? tasks.sort((a, b) => +a.isClaimed - +b.isClaimed) : inTaskOrder(tasks), showTask)
}

const packOf = (
  id: number,
  goods: Drop,
  cost: Drop,
  stock: { readonly note: string; readonly isLeft: boolean },
  buy: () => void,
): Pack => ({
  id,
  title: itemOfDrop(goods)?.getName() ?? '',
  note: stock.note,
  state: stock.isLeft ? 'for items' : 'gone',
  prize: [goods],
  cost,
  // The purchase is handed to confirmGoods as a callback and isn't started here.
  take: () => confirmGoods(goods, cost, buy),
})

/**
 * Sold-out goods go last and the others keep their order. The panel takes its coin from the first
 * pack, so this order also decides which cost the purse shows.
 */
export function shopPacks(): Pack[] {
  const group = setting('live_tv_activity_shop_exchange_group_id')
  return VOExchangeControl.getInstance()
    .getExchangeGroupDataArray(group)
    .toSorted((a, b) => +a.isSoldOut - +b.isSoldOut)
    .map(record => {
      // A pack has one kind of goods and one cost: only the first entry of each is used.
      const { id, exchangeItem, commonCost } = record.exchangeData
      const stock = { note: limitOf(record), isLeft: !record.isSoldOut }
      return packOf(id, exchangeItem[0], commonCost[0], stock, () => void buyExchange(id))
    })
}

export const limitedPacks = (): Pack[] =>
  gearsOf(EventType.liveTV).map(gear => {
    const { leftNum: left, maxNum: most } = gear
    // A gear that can be bought just once has its own wording; larger limits go through stockText.
    const note = most === 1 ? word('event_gear_left', left, most) : stockText(left, most)
    return packOf(gear.m_gearID, gear.prize[0], gear.m_tabledata.cost[0], { note, isLeft: left > 0 }, () =>
      buyGear(gear, { guard: false }),
    )
  })

export const showPacks = (list: UIList<UI_ItemGear>, packs: readonly Pack[]): void =>
  list.fill(packs, showPack)
