import { EventType, partType } from '../../src/modules/activitys/EventType'
import { coinPacks } from '../boardPrizes'
import { inTurn } from '../calendar'
import type { GameEvent } from '../gameEvent'
import { item } from '../rows'

export const TURNTABLE = 853300
export const WHEEL_COIN = 653005

export const wheelCoins = (count: number) => item(WHEEL_COIN, count)

export default [
  {
    id: TURNTABLE,
    kind: 'BRAVE_TREASURE',
    clientType: EventType.turntable,
    when: inTurn('hub'),
    summonerLv: 6,
    param1: 1,
    hub: { icon: 'ferris-wheel', order: 33 },
    perWin: { prize: [wheelCoins(1)], times: 2 },
    veteran: [wheelCoins(40)],
    parts: [
      {
        id: 853301,
        kind: 'RECHARGE',
        clientType: partType(EventType.turntable, 1),
        gears: coinPacks(853301, wheelCoins),
      },
    ],
  },
] satisfies GameEvent[]
