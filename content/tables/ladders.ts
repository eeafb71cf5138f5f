import { DropType } from '../../src/modules/item_datas/itemKinds'
import { RoleLevelTableData } from '../../src/staticdata/home'
import {
  RoleScoreGradeTableData,
  RoleScoreTableData,
  RoleScoreWinTableData,
} from '../../src/staticdata/leagues'
import { VICTORY_TROPHIES } from '../leagues'
import { badgeAddress, grades, LEVEL_UP_PICTURE } from '../pictures/ladders'
import { gold } from '../prizes'
import { rows } from '../rows'
import { gradeTitle, statueOf } from '../seasons'
import { conditions, functions } from './functions'

const HIGHEST_LEVEL = 60

const trophies = (dropNum: number) => ({ dropType: DropType.score, dropID: 0, dropNum })
const experience = (dropNum: number) => ({ dropType: DropType.experience, dropID: 0, dropNum })

const functionsOfLevel = (level: number): number[] => {
  const condition = conditions.rows.find(row => row.levelMin === level)
  return functions.rows.filter(row => row.icon && row.condition === condition?.id).map(row => Number(row.id))
}

export const levels = rows(
  RoleLevelTableData,
  Array.from({ length: HIGHEST_LEVEL }, (_, below) => ({
    id: below + 1,
    maxExp: 100 + 50 * below + 10 * below ** 2,
    funcId: functionsOfLevel(below + 1),
    iconInfo: LEVEL_UP_PICTURE,
  })),
)

export const scoreGrades = rows(
  RoleScoreGradeTableData,
  grades.map(({ name, steps }, below) => ({
    id: steps[0],
    grade: below + 1,
    statueID: statueOf(below + 1),
    nameUrl: gradeTitle(below + 1),
    name_word: `grade_${name}` as const,
  })),
)

/**
 * The higher the step, the more gold a victory brings, as heroes' levels cost more and more; and the more trophies a defeat
 * costs.
 */
export const scoreSteps = rows(
  RoleScoreTableData,
  grades
    .flatMap(({ steps }) => steps)
    .map((score, below) => {
      const won = [
        trophies(VICTORY_TROPHIES),
        gold(250 + 50 * below + 5 * below ** 2),
        experience(40 + 5 * below),
      ]
      const lost = [trophies(Math.min(30, 3 * below))]
      return {
        id: score,
        scoreLevel: below + 1,
        winPrize: won,
        winRobotPrize: won,
        encouragePrize: [gold(100 + 20 * below)],
        loseDec: lost,
        loseRobotDec: lost,
        icon: badgeAddress(score),
      }
    }),
)

/** By the victories in a row before this one. */
export const streaks = rows(
  RoleScoreWinTableData,
  scoreSteps.rows.flatMap((_, below) =>
    [0, 1, 2, 3, 5].map(winNum => ({
      scoreLevel: below + 1,
      winNum,
      prize: [trophies(2 * winNum), gold(10 * winNum)],
    })),
  ),
)
