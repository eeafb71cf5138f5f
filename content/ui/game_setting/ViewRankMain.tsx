import { component } from '#views'
import { Empty, TabList } from '../theme/lists'
import { Panel } from '../theme/Panel'
import { ItemHallOfFame } from './ItemHallOfFame'
import { ItemRankScore } from './ItemRankScore'

const lists = ['battle', 'cooperation']
const rows = { type_rank: lists, null_state: 'rows' }

/** The rank lists for battles and co-op, and the hall of fame. */
export const ViewRankMain = component(
  {
    width: 590,
    height: 1020,
    controllers: { type_rank: ['battle', 'cooperation', 'hall'], null_state: ['rows', 'empty list'] },
  },
  <Panel fill titleName="txt_title" title="entrance_ranks" gap={12}>
    <TabList titles={['UI_describe_98', 'UI_describe_99', 'rank_hall']} />
    <column grow={1} gap={8}>
      <list
        name="list_rank"
        of={ItemRankScore}
        gap={8}
        align="center"
        selection="none"
        grow={1}
        show={rows}
        sample={3}
      />
      <ItemRankScore name="item_me" alignSelf="center" show={rows} />
      <Empty
        picture="bar-chart"
        text="rank_not_loaded"
        show={{ type_rank: lists, null_state: 'empty list' }}
      />
      <ItemHallOfFame name="panel_hall" fill show={{ type_rank: 'hall' }} />
    </column>
  </Panel>,
)
