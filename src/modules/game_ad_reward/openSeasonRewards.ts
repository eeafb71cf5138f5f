import { onDemand } from '@/common/subloading/onDemand'
import type { Done } from '@/engine/Callback'
import type { Drop } from '@/modules/item_datas/itemKinds'

/** A prize of the season's track that has more for a video. */
export interface SeasonPrize {
  /** 0 on the track that stays. */
  readonly seasonID: number
  readonly prizeID: number
  /** The base prize, and the extra one, have been taken. */
  readonly isPrize: boolean
  readonly isExtra: boolean
  readonly prize: readonly Drop[]
}

const withPanel = onDemand(() => import('./panel/SeasonRewardsControl'))

/** `claim` takes the base prize alone. */
export const openSeasonRewards = (prize: SeasonPrize, claim: Done): void =>
  withPanel(({ SeasonRewardsControl }) => SeasonRewardsControl.getInstance().showScene(prize, claim))
