import { component } from '#views'
import { SEASON_BAR } from './art'
import { ProgressSeasonGrade } from './ProgressSeasonGrade'

/** The way from one prize of a grade to the next. */
export const ItemSeasonGradeProgress = component(
  { width: 28, height: SEASON_BAR.height - 2 * SEASON_BAR.rim },
  <>
    <ProgressSeasonGrade name="progress_best" left={0} right={0} top={0} pages={{ kind: 'best' }} />
    <ProgressSeasonGrade name="progress_now" left={0} right={0} top={0} />
  </>,
)
