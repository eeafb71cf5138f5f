import { AIConfigTableData } from '../../../src/staticdata/monsters'
import { Robot } from '../../robots'
import { rows } from '../../rows'

/** The summon cost at which a robot leaves its opening, in which it is quicker. */
const STAGES = [0, 60]

const around = (ms: number) => ({ min: ms / 2, max: ms * 1.5 })

/**
 * Each grade wins about two thirds of its battles against the one before: it chooses better, or takes less time. None is
 * so slow that it seems to have left. `npm run battle -- --balance --robot hard --other-robot middle` tells who wins.
 */
function robot(id: number, des: string, level: number, usualMs: number) {
  const delays = [0.4 * usualMs, usualMs].map(around)
  return {
    id,
    des,
    level,
    priorityKeyVec: STAGES,
    delayTimeBuildVec: delays,
    delayTimeLevelUpVec: delays,
    delayTimeMixVec: delays,
    mixTime: -1,
  }
}

export const robots = rows(AIConfigTableData, [
  robot(Robot.plain, 'stands ready for the other camp', 2, 1000),
  robot(Robot.gentle, 'for newcomers who keep losing: plays as the next one, and at half its pace', 0, 5000),
  robot(Robot.novice, 'for the first battles: merges its tallest heroes, and levels them last', 0, 2500),
  robot(Robot.easy, 'easy: merges well, but levels heroes only when there is nothing else to buy', 1, 1500),
  robot(Robot.middle, 'middle: buys what is worth most, and takes its time', 2, 2400),
  robot(Robot.hard, 'hard: acts at once, spares its best heroes, and saves up for the best buy', 3, 200),
  robot(Robot.standIn, 'plays for the own camp when asked to', 2, 500),
])
