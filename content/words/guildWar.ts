import { DAY_SECONDS } from '../../src/utils/localDay'
import type { Numbers } from '../numbers'
import { seasons } from '../tables/guildLeague'
import { wars } from '../tables/guildWar'

const [{ beginTime, endTime, matchBeginTime, matchEndTime, baseScore, winScore }] = seasons.rows
/** Of a time such as "1 12:00". */
const clockOf = (time: string | undefined) => time?.split(' ')[1]

export default {
  weeks: Math.round((endTime! - beginTime!) / DAY_SECONDS / 7),
  opens: matchBeginTime,
  closes: matchEndTime,
  points: baseScore,
  winPoints: baseScore! + winScore!,
  fights: clockOf(wars.rows[0].fightTime),
  counts: clockOf(wars.rows[0].balanceTime),
} satisfies Numbers
