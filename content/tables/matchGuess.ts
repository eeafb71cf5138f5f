import { ActivityMatchGuessingTableData } from '../../src/staticdata/activityMatches'
import { knockout } from '../events/matchGuess'
import { rows } from '../rows'

export const guessRows = rows(
  ActivityMatchGuessingTableData,
  knockout.map(({ onDays: _, ...row }) => row),
)
