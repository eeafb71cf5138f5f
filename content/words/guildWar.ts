import { DAY_SECONDS } from '../../src/utils/localDay'
import type { Numbers } from '../numbers'
import { seasons } from '../tables/guildLeague'

const [{ beginTime, endTime, matchBeginTime, matchEndTime, baseScore, winScore }] = seasons.rows

export default {
  weeks: Math.round((endTime! - beginTime!) / DAY_SECONDS / 7),
  opens: matchBeginTime,
  closes: matchEndTime,
  points: baseScore,
  winPoints: baseScore! + winScore!,
} satisfies Numbers
