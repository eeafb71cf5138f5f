import { component } from '#views'
import { Panel } from '../theme/Panel'
import { ItemGameAdvance } from './ItemGameAdvance'

/** Handbook: short tips on how to get stronger. */
export const ViewGameAdvance = component(
  { width: 580, height: 850 },
  <Panel fill titleName="txt_title" title={['进阶手册', 'Handbook']}>
    <list name="list_content" of={ItemGameAdvance} gap={10} selection="none" grow={1} sample={5} />
  </Panel>,
)
