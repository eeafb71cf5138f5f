import { onDemand } from '@/common/subloading/onDemand'

const withRules = onDemand(() => import('./ActivityCommonInfoControl'))
const withOdds = onDemand(() => import('./SkinCommonInfoControl'))

/** The rules of an activity. Each value fills one paragraph. */
export const openRules = (activityID: number, ...values: unknown[]): void =>
  withRules(({ ActivityCommonInfoControl }) =>
    ActivityCommonInfoControl.getInstance().openScene(activityID, ...values),
  )

/** The odds of a draw, by its activity; or one of `OddsOf`. */
export const openOdds = (id: number): void =>
  withOdds(({ SkinCommonInfoControl }) => SkinCommonInfoControl.getInstance().openScene(id))

export const OddsOf = { rebateCards: 7, legendGems: 40 } as const
