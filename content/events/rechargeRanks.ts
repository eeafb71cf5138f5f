import { inTurn } from '../calendar'
import type { GameEvent } from '../gameEvent'
import { anniversaryRanking, fansRanking } from '../rechargeRanks'

export default [
  { ...fansRanking, when: inTurn('gifts'), summonerLv: 6, parts: [anniversaryRanking] },
] satisfies GameEvent[]
