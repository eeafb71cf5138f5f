import { component } from '#views'
import { theme } from '../../theme'
import { TabCommon } from '../basic_component/TabCommon'
import { Page } from '../theme/Page'
import { TabBar } from '../theme/Panel'
import { ViewUnionMembers } from './ViewUnionMembers'
import { ViewUnionSignIn } from './ViewUnionSignIn'

/** All about the own guild. */
export const ViewUnionDetailedMain = component(
  theme.stage,
  <Page title={['我的公会', 'My guild']} gap={12}>
    <TabBar>
      <TabCommon name="tab_members" title={['成员', 'Members']} />
      <TabCommon name="tab_sign_in" title={['签到', 'Sign in']} />
    </TabBar>
    <stack grow={1}>
      <ViewUnionMembers name="item_members" fill />
      <ViewUnionSignIn name="item_sign_in" fill />
    </stack>
  </Page>,
)
