import { EventType } from '../../src/modules/activitys/EventType'
import { inTurn } from '../calendar'
import type { GameEvent } from '../gameEvent'

/** Its product has the same id. */
export const LOGIN_FUND = 852840

export default [
  {
    id: LOGIN_FUND,
    kind: 'LOGIN_FUND',
    clientType: EventType.loginFund,
    when: inTurn('hub'),
    summonerLv: 4,
    hub: { icon: 'alarm-clock', order: 27 },
  },
] satisfies GameEvent[]
