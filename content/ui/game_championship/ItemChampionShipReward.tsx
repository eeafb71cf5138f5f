import { component } from '#views'
import { DropList, RankPlace, rankPages } from '../theme/lists'
import { Card } from '../theme/Panel'

/** What a band of ranks is paid. */
export const ItemChampionShipReward = component(
  { width: 532, height: 124, controllers: { rank: rankPages } },
  <Card row fill padding={[10, 16, 16, 16]}>
    <RankPlace width={110} sample="11-20" />
    <DropList grow={1} />
  </Card>,
)
