import { FightType } from '@/modules/battle/base/fightTypes'
import { championship } from '@/modules/protocol/championship'
import { answering } from '../answering'
import {
  championshipRow,
  divisionOf,
  hasJoined,
  isRunning,
  payChampionship,
  scoreRound,
  standingsOf,
  stateEndTime,
} from '../championship'
import type { Feature } from '../features'
import { cardOf } from '../people'
import { type Role, tell } from '../roles'
import { int64Of } from '../wire'

const dataOf = (role: Role) => ({
  championshipID: championshipRow().id,
  state: isRunning() ? 1 : 2,
  stateJoin: hasJoined(role) ? 2 : 0,
  stateEndTime: stateEndTime(),
  divisionId: divisionOf(role),
  rankVec: standingsOf(role).map(({ role: each, score }) => ({
    roleid: int64Of(each.id),
    scores: score,
    roleData: cardOf(each),
  })),
})

const sync = (role: Role): void => tell(role, championship.Role_SynChampionshipData, dataOf(role))

export const feature: Feature = {
  messages: answering(championship, { __cs__p_role_getchampionshipdata: (_, { role }) => dataOf(role) }),
  welcome: sync,
  newDay(role) {
    payChampionship(role)
    sync(role)
  },
  deed(role, deed) {
    const counts = deed.name === 'reachedWave' && deed.fightType === FightType.cooperation
    if (counts && scoreRound(role, deed.count)) sync(role)
  },
}
