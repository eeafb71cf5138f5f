import { EventType } from '@/modules/activitys/EventType'
import { goodsOf } from '@/modules/activitys/goods'
import { VOActivityControl } from '@/modules/activitys/vos/VOActivityControl'
import type { VoActivityExchange } from '@/modules/mall/vo/VoActivityExchange'

/** By the client type of a hall: those of its packs and of its chest. */
export const halls: Readonly<Record<number, { packs: number; exchange: number }>> = {
  [EventType.firstStar]: { packs: EventType.firstStarPacks, exchange: EventType.firstStarExchange },
  [EventType.luckyStar]: { packs: EventType.luckyStarPacks, exchange: EventType.luckyStarExchange },
}

/** The chest that a hall trades for shards. */
export function chestOf(clientType: number): VoActivityExchange | undefined {
  const exchange = VOActivityControl.getInstance().running(halls[clientType].exchange)
  return exchange && goodsOf(exchange.m_atyID).at(0)
}
