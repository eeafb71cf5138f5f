import { EventType } from '@/modules/activitys/EventType'
import { goodsOf } from '@/modules/activitys/goods'
import { VOActivityControl } from '@/modules/activitys/vos/VOActivityControl'
import type { VoActivityExchange } from '@/modules/mall/vo/VoActivityExchange'
import type { ClientSlot } from '@/modules/utils/clientSlots'

/** By the client type of a hall: those of its packs and of its chest, and the slot of its first look. */
export const halls: Readonly<Record<number, { packs: number; exchange: number; firstLook: ClientSlot }>> = {
  [EventType.firstStar]: {
    packs: EventType.firstStarPacks,
    exchange: EventType.firstStarExchange,
    firstLook: 5301,
  },
  [EventType.luckyStar]: {
    packs: EventType.luckyStarPacks,
    exchange: EventType.luckyStarExchange,
    firstLook: 5302,
  },
}

/** The chest that a hall trades for shards. */
export function chestOf(clientType: number): VoActivityExchange | undefined {
  const exchange = VOActivityControl.getInstance().running(halls[clientType].exchange)
  return exchange && goodsOf(exchange.m_atyID).at(0)
}
