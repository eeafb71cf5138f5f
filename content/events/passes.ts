import { inTurn } from '../calendar'
import type { GameEvent } from '../gameEvent'
import { passActivity, seasons } from '../passes'

export default seasons.map(
  (edition): GameEvent => ({ ...passActivity(edition), when: inTurn('pass'), summonerLv: 5 }),
)
