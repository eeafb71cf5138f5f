import { AIConfigTableData } from '../../../src/staticdata/monsters'
import { Robot } from '../../robots'
import { rows } from '../../rows'

/** The summon costs at which a robot leaves its opening, and from which on it has so much to spend that it hurries. */
const STAGES = [0, 60, 180]

const around = (ms: number) => ({ min: ms / 2, max: ms * 1.5 })

/**
 * All keep their boards full and spend what they have: a rival that stood still would look broken. The weaker ones choose
 * worse. After a change, `npm run battle -- --count 20 --robot standIn --other-robot easy` tells who wins.
 */
function robot(id: number, des: string, level: number, usualMs: number) {
  const delays = [0.4 * usualMs, usualMs, usualMs / 3].map(around)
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
  robot(Robot.plain, 'stands ready for the other camp', 2, 1500),
  robot(Robot.gentle, 'for newcomers who keep losing: plays as the next one, and at half its pace', 0, 6000),
  robot(
    Robot.novice,
    'for the first battles: is slow, merges its tallest heroes, and levels them last',
    0,
    2600,
  ),
  robot(Robot.easy, 'easy: is quick, but levels heroes only when there is nothing else to buy', 1, 500),
  robot(Robot.middle, 'middle: takes its time, and buys what it can pay', 2, 2000),
  robot(Robot.hard, 'hard: acts at once, and saves up for the best buy', 3, 200),
  robot(Robot.standIn, 'plays for the own camp when asked to', 2, 700),
])
