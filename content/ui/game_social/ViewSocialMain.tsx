import { component } from '#views'
import { theme } from '../../theme'
import { ViewApprentice } from '../game_apprentice/ViewApprentice'
import { TabList } from '../theme/lists'
import { Page } from '../theme/Page'
import { ViewMyFriend } from './ViewMyFriend'
import { ViewRankFriend } from './ViewRankFriend'

/** The social page. */
export const ViewSocialMain = component(
  { ...theme.stage },
  <Page title={['社交', 'Social']} gap={12} backdrop="castle">
    <stack grow={1}>
      <ViewApprentice name="panel_apprentice" fill hidden />
      <ViewMyFriend name="myFriend" fill />
      <ViewRankFriend name="panel_rankFriend" fill hidden />
    </stack>
    <TabList titles={['social_tab_apprentice', 'social_tab_friends']} />
  </Page>,
)
