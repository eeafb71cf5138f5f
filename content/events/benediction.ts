import { EventType } from '../../src/modules/activitys/EventType'
import { inTurn } from '../calendar'
import { type GameEvent, newStartNextTime } from '../gameEvent'
import { item } from '../rows'

export const BENEDICTION = 856500
export const BLESSING_TOKEN = 656005

/** How many times the diamonds of a blessing come back. A round deals each of these once. */
export const BLESSING_MULTIPLES = [5, 10, 30] as const

export default [
  {
    id: BENEDICTION,
    kind: 'BENEDICTION',
    clientType: EventType.benediction,
    when: inTurn('hub'),
    summonerLv: 8,
    hub: { icon: 'red-paper-lantern', order: 45 },
    paramVec1: [...BLESSING_MULTIPLES],
    rules: [
      ['blessing-token', 'benediction_rule_earn'],
      ['gem-stone', 'benediction_rule_bless'],
      ['red-paper-lantern', 'benediction_rule_round'],
      newStartNextTime,
    ],
    veteran: [item(BLESSING_TOKEN, 4)],
  },
] satisfies GameEvent[]
