import { inTurn } from '../calendar'
import type { GameEvent } from '../gameEvent'
import { fansRanking } from '../rechargeRanks'

export default [{ ...fansRanking, when: inTurn('gifts'), summonerLv: 6 }] satisfies GameEvent[]
