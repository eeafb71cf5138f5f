import { onDemand } from '@/common/subloading/onDemand'
import type { VOItemSeasonPrize } from '../vos/VOItemSeasonPrize'

const withRoad = onDemand(() => import('../SeasonMainControl'))
const withChallenge = onDemand(() => import('../panel_seasonChallenge/SeasonChallengeControl'))

/** At a prize that waits, if one is named. */
export const openSeason = (prize?: VOItemSeasonPrize): void =>
  withRoad(({ SeasonMainControl }) => SeasonMainControl.getInstance().openScene(prize))

export const openSeasonChallenge = (): void =>
  withChallenge(({ SeasonChallengeControl }) => SeasonChallengeControl.getInstance().scene.showScene())
