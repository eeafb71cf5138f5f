import { TypeActivityID } from '../../src/consts/TypeActivityID'
import { EventType } from '../../src/modules/activitys/EventType'
import { firstDays, weekly } from '../calendar'
import type { GameEvent } from '../gameEvent'

export default [
  {
    id: TypeActivityID.ID_ACTIVITY_WEEK_PARTY,
    kind: 'CARNIVAL',
    clientType: EventType.weekParty,
    when: weekly(6, 2),
    summonerLv: 5,
  },
  // A role's own party, when it has been here for a week.
  { id: 852050, kind: 'CARNIVAL', clientType: EventType.secondWeekParty, when: firstDays(2, 8) },
] satisfies GameEvent[]
