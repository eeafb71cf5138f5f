import { EventType } from '../../src/modules/activitys/EventType'
import { firstDays, inTurn } from '../calendar'
import type { GameEvent } from '../gameEvent'

const kind = 'RECHARGEEXP'

export default [
  {
    id: 852600,
    kind,
    clientType: EventType.sproutPacks,
    when: firstDays(7, 7),
    hub: { icon: 'potted-plant', order: 18 },
  },
  {
    id: 852610,
    kind,
    clientType: EventType.growthPacks,
    when: inTurn('hub'),
    summonerLv: 7,
    hub: { icon: 'deciduous-tree', order: 35 },
  },
] satisfies GameEvent[]
