import { inTurn } from '../calendar'
import type { GameEvent } from '../gameEvent'

export const LUCK_RAFFLE = 854_200

export default [
  { id: LUCK_RAFFLE, kind: 'LUCKRAFFLE', clientType: 15404, when: inTurn('area3'), summonerLv: 4 },
] satisfies GameEvent[]
