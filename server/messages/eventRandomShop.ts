import { VideoPlace } from '@/modules/Advert/VideoPlace'
import { ElfItem, ElfRefusal, ShopType } from '@/modules/activity_anniversary_elfshop/elfShopKinds'
import { activity } from '@/modules/protocol/activity'
import { Refusal } from '@/modules/protocol/Refusal'
import {
  ActivityRandShopLevelTableData,
  ActivityRandShopPrizeTableData,
  ActivityRandShopTableData,
  ActivityRandShopTypeTableData,
} from '@/staticdata/activityLayers'
import { diamonds } from '../../content/prizes'
import { settings } from '../../content/settings'
import { buy, countOf, take } from '../bag'
import { dice } from '../dice'
import { summed } from '../drops'
import { answeringIn, keptForRun, type Run, refused, rowsIn } from '../events/runs'
import type { Feature } from '../features'
import { type Role, tell } from '../roles'
import { rowOf, rowsOf } from '../tables'
import { useVideo } from '../videos'
import { mapOf } from '../wire'

// Two shelves whose goods are drawn anew on each day and at each refresh. Purchases raise the shop's level.

const TYPES = Object.values(ShopType)

type Shelf = { shopID: number; isReceive: boolean }[]

const stalls = keptForRun(
  'event random shop',
  () => ({ refreshes: 0, shelves: {} as Record<number, Shelf> }),
  'nothing',
  run => run.day,
)

function stockOf(role: Role, run: Run, type: number) {
  const exp = countOf(role, ElfItem.experience)
  const level = rowsOf(ActivityRandShopLevelTableData).findLast(row => row.exp <= exp)?.id
  return rowsIn(run, ActivityRandShopTypeTableData).find(row => row.type === type && row.level === level)!
}

/** Those that the player has seen `before` and not bought come only where there are no others. */
function drawGoods(role: Role, run: Run, type: number, before: Shelf = []): Shelf {
  const { shopInfo, randNum } = stockOf(role, run, type)
  const seen = before.flatMap(({ shopID, isReceive }) => (isReceive ? [] : shopID))
  const left = shopInfo.map(({ text }) => rowOf(ActivityRandShopPrizeTableData, Number(text))!)
  return Array.from({ length: Math.min(randNum, left.length) }, () => {
    const fresh = left.filter(({ id }) => !seen.includes(id))
    const [{ id }] = left.splice(left.indexOf(dice.byWeight(fresh.length ? fresh : left)), 1)
    return { shopID: id, isReceive: false }
  })
}

function shelfOf(role: Role, run: Run, type: number) {
  const { shelves } = stalls(role, run)
  shelves[type] ??= drawGoods(role, run, type)
  return shelves[type]
}

const dataOf = (role: Role, run: Run) => ({
  activityID: run.id,
  dayRefreshNum: stalls(role, run).refreshes,
  data: mapOf(
    TYPES.map(type => [type, { info: mapOf(shelfOf(role, run, type).map((goods, at) => [at + 1, goods])) }]),
  ),
})

const messages = answeringIn('RANDSHOP', activity, {
  __cs__p_activity_randshopsync: (_, role, run) => dataOf(role, run),

  __cs__p_activity_randshopbuy({ type, pos }, role, run) {
    const goods = TYPES.some(each => each === type) && shelfOf(role, run, type)[pos - 1]
    if (!goods) return refused(Refusal.invalid)
    if (goods.isReceive) return refused(ElfRefusal.bought)
    const { cost, prize } = rowOf(ActivityRandShopPrizeTableData, goods.shopID)!
    const reward = summed([...prize, ...stockOf(role, run, type).showAddReward])
    if (!buy(role, cost, reward)) return refused(Refusal.lacking)
    goods.isReceive = true
    tell(role, activity.Activity_RandShopSync, dataOf(role, run))
    return { reward }
  },

  /** The last ones of a day are had for a video. One that was watched is never paid for, whatever the day has left. */
  __cs__p_activity_randshoprefresh(_, role, run) {
    const stall = stalls(role, run)
    const left = rowOf(ActivityRandShopTableData, run.id)!.dayRefreshNum - stall.refreshes
    const isPaid = left > settings.elfshop_advert_refresh_count.value
    if (!useVideo(role, VideoPlace.elfShopRefresh)) {
      if (left < 1) return refused(ElfRefusal.noRefreshLeft)
      if (!isPaid) return refused(Refusal.notReached)
      if (!take(role, [diamonds(run.row.param1)])) return refused(Refusal.lacking)
      stall.refreshes++
    } else if (left > 0 && !isPaid) stall.refreshes++
    for (const type of TYPES) stall.shelves[type] = drawGoods(role, run, type, stall.shelves[type])
    tell(role, activity.Activity_RandShopSync, dataOf(role, run))
    return {}
  },
})

export const feature: Feature = { messages }
