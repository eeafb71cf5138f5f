import { AIConfigTableData } from '../../../src/staticdata/monsters'
import { Robot } from '../../robots'
import { rows } from '../../rows'

/** The summon costs from which on a robot is past its opening, and in the late game. */
const STAGES = [0, 60, 160]

const around = (ms: number) => ({ min: ms / 2, max: ms * 1.5 })

/** Everybody hurries through the opening; later a robot takes its usual time for an action. */
const robot = (id: number, des: string, level: number, usualMs: number) => ({
  id,
  des,
  level,
  priorityKeyVec: STAGES,
  delayTimeBuildVec: [usualMs / 5, usualMs / 2, usualMs].map(around),
  delayTimeLevelUpVec: STAGES.map(() => around(usualMs)),
  delayTimeMixVec: STAGES.map(() => around(usualMs)),
  mixTime: -1,
})

export const robots = rows(AIConfigTableData, [
  robot(Robot.plain, 'stands ready for the other camp', 2, 1500),
  {
    ...robot(
      Robot.easy,
      'easy: fills its board and levels heroes, but finds out about merging late',
      2,
      3500,
    ),
    mixTime: 240_000,
  },
  {
    ...robot(Robot.novice, 'for the first battles: slow, and after a while merges whatever it can', 2, 4000),
    mixTime: 120_000,
  },
  robot(Robot.middle, 'middle: takes its time, and buys what it can pay', 2, 2600),
  robot(Robot.hard, 'hard: acts at once, and saves up for the best buy', 3, 200),
  robot(Robot.standIn, 'plays for the own camp when asked to', 2, 700),
])
