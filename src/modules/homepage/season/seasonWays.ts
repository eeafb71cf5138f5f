import { onDemand, panelOnDemand } from '@/common/subloading/onDemand'
import type { VOItemSeasonPrize } from '../vos/VOItemSeasonPrize'

const withRoad = onDemand(() => import('../SeasonMainControl'))

/** At a prize that waits, if one is named. */
export const openSeason = (prize?: VOItemSeasonPrize): void =>
  withRoad(({ SeasonMainControl }) => SeasonMainControl.getInstance().openScene(prize))

export const fetchSeason = (): void =>
  withRoad.whenIdle(({ SeasonMainControl }) => SeasonMainControl.getInstance())

export const openSeasonChallenge = panelOnDemand(
  () => import('../panel_seasonChallenge/SeasonChallengeControl'),
  'SeasonChallengeControl',
)
