import { EventType } from '../../src/modules/activitys/EventType'
import { inTurn } from '../calendar'
import type { GameEvent } from '../gameEvent'

export const Rebate = { daily: 852800, total: 852820 } as const

const common = { kind: 'TOTALRECHARGE', when: inTurn('hub'), summonerLv: 5 } as const

export default [
  {
    ...common,
    id: Rebate.daily,
    clientType: EventType.dailyRebate,
    daily: true,
    hub: { icon: 'boomerang', order: 25 },
  },
  { ...common, id: Rebate.total, clientType: EventType.totalRebate, hub: { icon: 'honey-pot', order: 26 } },
] satisfies GameEvent[]
