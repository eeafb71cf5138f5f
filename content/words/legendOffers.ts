import type { Numbers } from '../numbers'
import { sevenDayTurns } from '../tables/legendOffers'

export default { purchases: sevenDayTurns.rows[0].guaranteedTimes } satisfies Numbers
