import { component } from '#views'
import { icon } from '../../art/icons'
import { SearchRow } from '../theme/guild'
import { Panel } from '../theme/Panel'
import { ItemCheckUnion } from './ItemCheckUnion'

/** Looks a guild up by its number. */
export const ViewCheckUnion = component(
  { width: 590, controllers: { state: ['nothing', 'found'] } },
  <Panel width={590} title={['查找公会', 'Find a guild']}>
    <SearchRow />
    <stack height={150}>
      <image src={icon('world-map', 120)} show={{ state: 'nothing' }} />
      <ItemCheckUnion name="item_union" show={{ state: 'found' }} />
    </stack>
  </Panel>,
)
