import { EventType } from '../../src/modules/activitys/EventType'
import { weekly } from '../calendar'
import type { GameEvent } from '../gameEvent'

export const FlashSale = { weekend: 852200, midweek: 852210 } as const

const common = { kind: 'LIMITED_TIME_SECKILL', summonerLv: 5 } as const

export default [
  { ...common, id: FlashSale.weekend, clientType: EventType.weekendSale, when: weekly(6, 2) },
  { ...common, id: FlashSale.midweek, clientType: EventType.midweekSale, when: weekly(3, 1) },
] satisfies GameEvent[]
