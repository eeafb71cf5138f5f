import { EventType } from '../../src/modules/activitys/EventType'
import { inTurn } from '../calendar'
import type { GameEvent } from '../gameEvent'

export const LUCK_RAFFLE = 854200

export default [
  {
    id: LUCK_RAFFLE,
    kind: 'LUCKRAFFLE',
    clientType: EventType.luckRaffle,
    when: inTurn('area3'),
    summonerLv: 4,
  },
] satisfies GameEvent[]
