import { component } from '#views'
import { ProgressSeasonGrade } from './ProgressSeasonGrade'

/** The way from one prize of a grade to the next. */
export const ItemSeasonGradeProgress = component(
  { width: 28, height: 20 },
  <>
    <ProgressSeasonGrade name="progress_best" left={0} right={2} top={0} pages={{ kind: 'best' }} />
    <ProgressSeasonGrade name="progress_now" left={0} right={2} top={0} />
  </>,
)
