import { TypeActivityID } from '../../src/consts/TypeActivityID'
import { firstDays, weekly } from '../calendar'
import type { GameEvent } from '../gameEvent'

export default [
  {
    id: TypeActivityID.ID_ACTIVITY_WEEK_PARTY,
    kind: 'CARNIVAL',
    clientType: 10158,
    when: weekly(6, 2),
    summonerLv: 5,
  },
  // A role's own party, when it has been here for a week.
  { id: 852_050, kind: 'CARNIVAL', clientType: 10159, when: firstDays(2, 8) },
] satisfies GameEvent[]
