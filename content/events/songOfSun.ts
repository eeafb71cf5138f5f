import { EventType } from '../../src/modules/activitys/EventType'
import { inTurn } from '../calendar'
import type { GameEvent } from '../gameEvent'

export const SONG_OF_SUN = 812110

export default [
  {
    id: SONG_OF_SUN,
    kind: 'RECHARGERANDOMCHOOSE',
    clientType: EventType.songOfSun,
    when: inTurn('hub'),
    summonerLv: 8,
    hub: { icon: 'sun-with-face', order: 40 },
    rules: [
      ['wrapped-gift', 'event_sun_rule_draw'],
      ['alarm-clock', 'event_sun_rule_end'],
    ],
  },
] satisfies GameEvent[]
