import { Dispatcher } from '@/engine/Dispatcher'
import { EventType } from '@/modules/activitys/EventType'
import { goodsOf } from '@/modules/activitys/goods'
import { VOActivityControl } from '@/modules/activitys/vos/VOActivityControl'
import { perRole } from '@/modules/gamestate/perRole'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { buyActivityExchange, buyExchange, canPay } from '@/modules/mall/purchases'
import type { ExchangeRecord } from '@/modules/mall/vo/ExchangeRecord'
import { VOExchangeControl } from '@/modules/mall/vo/VOExchangeControl'
import { PTCL_S_KingsLeague_SyncOnExchangeData, SendKingsLeague } from '@/modules/protocol/kingsleague'
import { all } from '@/modules/utils/shapes'
import { KingsLeagueExchangeTableData } from '@/staticdata/leagues'
import { single } from '@/utils/single'
import { NORMAL_EXCHANGE_GROUP_ID } from '../leagueKinds'
import { VOKingLeagueControl } from './VOKingLeagueControl'

export interface Limit {
  readonly period: 'total' | 'week' | 'day'
  readonly most: number
  readonly left: number
}

/** A good of the league's shop, whichever table it comes from. */
export interface VOKingLeagueShopData {
  readonly id: number
  readonly exchangeItem: Drop
  readonly needItem: Drop
  /** Those that it has, the longest period first. */
  readonly limits: readonly Limit[]
  readonly isSoldOut: boolean
  /** The season level that the player still has to reach for it; 0: none. */
  readonly condition: number
  /** The places in the world that may buy it. */
  readonly ranks?: readonly [best: number, last: number]
  buy(): void
}

type ByPeriod = readonly [total: number, week: number, day: number]

function limitsOf(mosts: ByPeriod, used: ByPeriod): Pick<VOKingLeagueShopData, 'limits' | 'isSoldOut'> {
  const limits = (['total', 'week', 'day'] as const)
    .map((period, at) => ({ period, most: mosts[at], left: Math.max(0, mosts[at] - used[at]) }))
    .filter(({ most }) => most > 0)
  return { limits, isSoldOut: limits.some(({ left }) => !left) }
}

function goodOf(record: ExchangeRecord, id: number, buy: () => void): VOKingLeagueShopData {
  const { exchangeData: row, totleNum, weekNum, dayNum } = record
  const level = row.conditionKingsLeagueLevel
  return {
    id,
    buy,
    exchangeItem: row.exchangeItem[0],
    needItem: row.commonCost[0],
    condition: level > VOKingLeagueControl.getInstance().serverData.seasonLevel ? level : 0,
    ...limitsOf(
      [row.conditionTotleNum, row.conditionWeekNum, row.conditionDayNum],
      [totleNum, weekNum, dayNum],
    ),
  }
}

/** What can be bought first, then what waits for a dan, then what is sold out. */
export function inShopOrder(goods: readonly VOKingLeagueShopData[]): VOKingLeagueShopData[] {
  const order = ({ condition, isSoldOut }: VOKingLeagueShopData): number =>
    condition ? 1 : isSoldOut ? 2 : 0
  return goods.toSorted((a, b) => order(a) - order(b))
}

/** The goods of the league's shop, from its three sources. */
export class VOKingleagueShopControl extends Dispatcher<'LEAGUE_SHOP_CHANGE'> {
  static readonly getInstance = single(() => new VOKingleagueShopControl())

  private readonly role = perRole(() => ({ counts: new PTCL_S_KingsLeague_SyncOnExchangeData().data }))

  receiveGetKingsLeagueExchangeData({ data }: PTCL_S_KingsLeague_SyncOnExchangeData): void {
    this.role.counts = data
    this.event('LEAGUE_SHOP_CHANGE')
  }

  get listNormalExchange(): VOKingLeagueShopData[] {
    return VOExchangeControl.getInstance()
      .getExchangeGroupDataArray(NORMAL_EXCHANGE_GROUP_ID)
      .map(record => goodOf(record, record.exchangeData.id, () => buyExchange(record.exchangeData.id)))
  }

  get listActivityExchange(): VOKingLeagueShopData[] {
    const activity = VOActivityControl.getInstance().running(EventType.leagueShop)
    return (activity ? goodsOf(activity.m_atyID) : []).map(record => {
      const { activityID, exchangeID } = record.exchangeData
      return goodOf(record, exchangeID, () => buyActivityExchange(activityID, exchangeID))
    })
  }

  get listLeagueExchange(): VOKingLeagueShopData[] {
    return all(KingsLeagueExchangeTableData).map(row => {
      const { totalNum = 0, weekNum = 0, dayNum = 0 } = this.role.counts.getObj(row.id) ?? {}
      return {
        id: row.id,
        exchangeItem: row.exchangeItem[0],
        needItem: row.commonCost[0],
        condition: 0,
        ranks: row.condWorldRankMax ? [row.condWorldRankMin, row.condWorldRankMax] : undefined,
        buy: () =>
          canPay(row.commonCost) &&
          SendKingsLeague.__cs__p_kingsleague_onexchangeprize({ exchangeID: row.id }),
        ...limitsOf(
          [row.conditionTotalNum, row.conditionWeekNum, row.conditionDayNum],
          [totalNum, weekNum, dayNum],
        ),
      }
    })
  }
}
