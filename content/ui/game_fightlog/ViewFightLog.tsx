import { component } from '#views'
import { Empty, TabList } from '../theme/lists'
import { Panel } from '../theme/Panel'
import { ItemFightLog } from './ItemFightLog'

/** The player's last battles. As high as their rows need. */
export const ViewFightLog = component(
  { width: 608, height: 1090, controllers: { nodata: ['rows', 'empty list'] } },
  <Panel fill title={['战报', 'Battle log']} gap={10}>
    <TabList titles={['UI_describe_94', 'UI_describe_93']} />
    <stack grow={1}>
      <list name="list_log" of={ItemFightLog} gap={8} selection="none" fill sample={4} />
      <Empty picture="scroll" text={['还没有战报', 'No battles yet']} show={{ nodata: 'empty list' }} />
    </stack>
  </Panel>,
)
