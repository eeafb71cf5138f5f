/*
 * Fills the tabs, tasks and coin shop of the live TV. Tasks watched by the client pay coins, and
 * the shop takes those coins for a chest, diamonds or gold. The two one-time gifts pay diamonds
 * and gold instead.
 */
import { TypeLiveTvTab } from '../../src/modules/game_live_tv/TypeLiveTvTab'
import { LiveCount, LiveTasks } from '../../src/modules/live/liveTasks'
import { LiveTvActivityTableData } from '../../src/staticdata/events'
import { RandomChest } from '../chests'
import { liveCoins } from '../events/liveTv'
import { diamonds, gold } from '../prizes'
import { item, rows } from '../rows'
import { settings } from '../settings'
import { exchanges } from '../shop'
import { type TaskRule, tasks } from '../tasks'

/**
 * The position is the tab's `order`, from 0. Each name must also be a key of `TypeLiveTvTab` and
 * end a `live_tv_tab_` text key.
 */
const ORDER = [
  'Exchange_Coin',
  'Higher_Task',
  'Task_Chain',
  'Club',
  'Shop',
  'Limit_Activity',
  'New_Player',
  'Come_Back',
] as const

export const tabRows = rows(
  LiveTvActivityTableData,
  ORDER.map((tab, order) => ({ id: TypeLiveTvTab[tab], name: `live_tv_tab_${tab}`, order })),
)

/**
 * Each `showType` has five ids, so a sixth goal would run into the next type's block. Seconds are
 * told in minutes: 600 becomes '10'.
 */
const daily = (
  showType: number,
  coins: number,
  goals: Partial<Record<keyof typeof LiveCount, number>>,
): TaskRule[] =>
  (Object.entries(goals) as [keyof typeof LiveCount, number][]).map(([what, finishCount], at) => ({
    id: 859400 + showType * 5 + at,
    showType,
    clientType: LiveCount[what],
    info: `live_task_${what}`,
    info3: String(what === 'seconds' ? finishCount / 60 : finishCount),
    counts: 'client',
    finishCount,
    renews: 'daily',
    prize: [liveCoins(coins)],
  }))

const gift = {
  counts: 'client',
  finishCount: 1,
  prize: [diamonds(50), gold(1000)],
} as const

export const [liveTasks, livePrizes] = tasks([
  ...daily(LiveTasks.normal, 10, { seconds: 600, battles: 2, cheers: 10 }),
  ...daily(LiveTasks.higher, 20, { seconds: 1800, wins: 3, bosses: 10, audience: 20 }),
  { id: 859420, showType: LiveTasks.newPlayer, ...gift },
  { id: 859421, showType: LiveTasks.comeBack, ...gift },
])

/**
 * All normal tasks of a day bring 30 coins and all higher ones 80.
 */
export const [shopGroup, shop] = exchanges(settings.live_tv_activity_shop_exchange_group_id.value, [
  { id: 859400, goods: item(RandomChest.epicChoice), price: liveCoins(100), weekly: 2 },
  { id: 859401, goods: diamonds(20), price: liveCoins(30) },
  { id: 859402, goods: gold(500), price: liveCoins(10) },
])
