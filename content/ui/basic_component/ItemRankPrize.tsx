import { component } from '#views'
import { theme } from '../../theme'
import { RankPlace, rankPages } from '../theme/lists'
import { Card } from '../theme/Panel'
import { ItemRewardCell } from './ItemRewardCell'

/** Rewards of one place or of a range of places. */
export const ItemRankPrize = component(
  {
    width: 540,
    height: 124,
    controllers: { rank: rankPages },
    sample: [{ pages: { rank: 'first' } }, {}],
  },
  <Card row fill padding={[10, 16, 16, 12]}>
    <RankPlace width={112} sample="4-10" />
    <list
      name="list_reward"
      of={ItemRewardCell}
      layout="row"
      gap={8}
      grow={1}
      height={theme.cell.size}
      sample={[{ txt_info: '' }, { txt_info: '' }, { txt_info: '' }]}
    />
  </Card>,
)
