import { MeControl } from '@/modules/me_data/MeControl'
import { RoleScoreGradeTableDataUtils, SeasonScorePrizeTableDataUtils } from '@/modules/utils/scores'
import { VOSeasonControl } from '../vos/VOSeasonControl'

/** With the statue that the running season has for it. */
export const gradeOf = (score: number) =>
  RoleScoreGradeTableDataUtils.getGradeTableDataByScore(
    Math.max(0, score),
    VOSeasonControl.getInstance().getCurSeasonID(),
  )

/** Whether the last change of the trophies has brought a statue that the player has not been shown. */
export function hasNewStatue(): boolean {
  const store = VOSeasonControl.getInstance()
  const { score, score_old } = MeControl.getInstance().voRole
  return (
    store.isGuideOver() &&
    (gradeOf(score)?.grade ?? 0) > (gradeOf(score_old)?.grade ?? 0) &&
    score_old < SeasonScorePrizeTableDataUtils.getSeasonMaxScore(store.getCurSeasonID())
  )
}
