import { LimitText } from '../../src/modules/activity_cid_testing/LimitText'
import { LimitTimeTableData } from '../../src/staticdata/events'
import { IndulgeTimeTableData } from '../../src/staticdata/player'
import { rows } from '../rows'

export const limitTexts = rows(
  LimitTimeTableData,
  Object.values(LimitText).map(id => ({ id, timeTips: `limit_time_${id}` })),
)

const HOLIDAY_SECONDS = 3 * 60 * 60

/** Days on which minors may play longer. */
export const holidays = rows(
  IndulgeTimeTableData,
  [
    [1, 1],
    [5, 1],
    [10, 1],
    [10, 2],
    [10, 3],
  ].map(([month, day]) => ({ month, day, indulgeTime: HOLIDAY_SECONDS })),
)
