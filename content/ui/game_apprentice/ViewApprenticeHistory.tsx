import { component } from '#views'
import { Empty } from '../theme/lists'
import { Panel } from '../theme/Panel'
import { ItemPlayerList } from './ItemPlayerList'

/** Masters and apprentices of today and of earlier days. */
export const ViewApprenticeHistory = component(
  { width: 604, height: 800, controllers: { list_state: ['nobody', 'people'] } },
  <Panel fill title="apprentice_history" padding={16}>
    <list name="list_people" of={ItemPlayerList} gap={8} stretch selection="none" grow={1} />
    <Empty picture="scroll" text={['还没有师徒记录', 'Nobody yet']} show={{ list_state: 'nobody' }} />
  </Panel>,
)
