import { onDemand } from '@/common/subloading/onDemand'
import { TypeCommonTips } from './vos/TypeCommonTips'

const withPage = onDemand(() => import('./CommonOddsPageControl'))

/** How likely each quality is in an activity's draw. */
export const openQualityOdds = (activityID: number): void =>
  withPage(({ CommonOddsPageControl }) =>
    CommonOddsPageControl.getInstance().openScene(TypeCommonTips.COMMON_ODDS_TYPE, activityID),
  )
