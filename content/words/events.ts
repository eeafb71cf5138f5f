import markets from '../events/markets'
import type { Numbers } from '../numbers'
import { prizes } from '../tables/songOfSun'

// All markets pay alike.
const { prize, times } = markets[0].perWin!

export default {
  wins: times,
  tokens: prize[0].dropNum,
  sunMinutes: prizes.rows[0].limitTime! / 60,
} satisfies Numbers
