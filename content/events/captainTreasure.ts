import { EventType } from '../../src/modules/activitys/EventType'
import { inTurn } from '../calendar'
import type { GameEvent } from '../gameEvent'

export const CAPTAIN_TREASURE = 854700

export default [
  {
    id: CAPTAIN_TREASURE,
    kind: 'RANDOMPRIZE',
    clientType: EventType.captainTreasure,
    when: inTurn('hub'),
    summonerLv: 7,
    hub: { icon: 'pirate-flag', order: 48 },
    rules: [
      ['gem-stone', 'captain_rule_dig'],
      ['old-key', 'captain_rule_unlock'],
      ['alarm-clock', 'captain_rule_end'],
    ],
  },
] satisfies GameEvent[]
