import { FightType } from '@/modules/battle/base/fightTypes'
import { ChampionshipKind } from '@/modules/championship/championshipKinds'
import { championship } from '@/modules/protocol/championship'
import { placeAmong } from '@/utils/placeAmong'
import { answering } from '../answering'
import {
  type Contest,
  contestOf,
  divisionOf,
  entryIn,
  isRunning,
  kindOf,
  payChampionship,
  scoreRound,
  scoreVictory,
  standingsOf,
  stateEndDay,
} from '../championship'
import type { Feature } from '../features'
import { openMatchOf, seatOf } from '../matches/Match'
import { cardOf } from '../people'
import { type Role, tell } from '../roles'
import { startOf } from '../time'
import { int64Of } from '../wire'

function dataOf(role: Role) {
  const contest = contestOf(role)
  return {
    championshipID: contest.id,
    playerType: Number(kindOf(contest) === ChampionshipKind.newPlayer),
    state: isRunning(contest) ? 1 : 2,
    stateJoin: entryIn(role, contest) ? 2 : 0,
    stateEndTime: startOf(stateEndDay(contest)),
    divisionId: divisionOf(role, contest),
    rankVec: rowsFor(role, contest),
  }
}

/** The best first. */
function rowsFor(role: Role, contest: Contest) {
  const all = standingsOf(role, contest)
  const scores = all.map(({ score }) => score)
  return all.map(({ role: each, score }) => ({
    roleid: int64Of(each.id),
    scores: score,
    rank: placeAmong(scores, score),
    roleData: cardOf(each),
  }))
}

const sync = (role: Role): void => tell(role, championship.Role_SynChampionshipData, dataOf(role))

const messages = answering(championship, { __cs__p_role_getchampionshipdata: (_, { role }) => dataOf(role) })

export const feature: Feature = {
  messages,
  welcome: sync,
  newDay(role) {
    if (!openMatchOf(role)) payChampionship(role)
    sync(role)
  },
  deed(role, deed) {
    const counts = deed.name === 'reachedWave' && deed.fightType === FightType.cooperation
    if (counts && scoreRound(role, deed.count, deed.begun)) sync(role)
  },
  matchSettled(role, match, isWon) {
    const counts = isWon && match.fightType === FightType.ladder
    if (counts && scoreVictory(role, seatOf(match, role).fighter.score, match.begun)) sync(role)
    payChampionship(role)
  },
}
