import { component } from '#views'
import { rankMedal } from '../../art/icons'
import { theme } from '../../theme'
import { Card } from '../theme/Panel'
import { pageLooks } from '../theme/pages'
import { Heading } from '../theme/texts'
import { ItemRewardCell } from './ItemRewardCell'

const medals = ['first', 'second', 'third'] as const

/** Rewards of one place or of a range of places. */
export const ItemRankPrize = component(
  {
    width: 540,
    height: 124,
    controllers: { rank: ['number', ...medals] },
    sample: [{ pages: { rank: 'first' } }, {}],
  },
  <Card row fill padding={[10, 16, 16, 12]}>
    <stack width={112}>
      <Heading
        name="txt_rank"
        sample="4-10"
        align="center"
        width={112}
        height={44}
        show={{ rank: 'number' }}
      />
      <image
        src={rankMedal(0)}
        show={{ rank: medals }}
        on={pageLooks('rank', medals, (_, i) => ({ src: rankMedal(i) }))}
      />
    </stack>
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
