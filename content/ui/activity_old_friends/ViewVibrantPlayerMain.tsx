import { component } from '#views'
import { HostBelow } from '../theme/Host'
import { TabList } from '../theme/lists'
import { TaskList } from '../theme/shelves'
import { SIDE } from './sizes'
import { ViewPlayerInvite } from './ViewPlayerInvite'

/** The active player's three tabs. */
export const ViewVibrantPlayerMain = component(
  { ...SIDE, controllers: { type: ['invite', 'invited', 'activity'] } },
  <column fill gap={12}>
    <stack grow={1}>
      <ViewPlayerInvite name="ItemPlayerInvite" fill />
      <HostBelow hero="koala" thing="love-letter" bottom={12} show={{ type: ['invited', 'activity'] }} />
      <TaskList fill show={{ type: ['invited', 'activity'] }} />
    </stack>
    <TabList titles={['old_friends_tab_invite', 'old_friends_tab_invited', 'old_friends_tab_activity']} />
  </column>,
)
