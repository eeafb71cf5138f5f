import { component } from '#views'
import { theme } from '../../theme'
import { TabCommon } from '../basic_component/TabCommon'
import { Page } from '../theme/Page'
import { TabBar } from '../theme/Panel'
import { ViewUnionBox } from './ViewUnionBox'
import { ViewUnionMembers } from './ViewUnionMembers'
import { ViewUnionShop } from './ViewUnionShop'
import { ViewUnionSignIn } from './ViewUnionSignIn'

/** All about the own guild. */
export const ViewUnionDetailedMain = component(
  theme.stage,
  <Page title={['我的公会', 'My guild']} gap={12} backdrop="castle">
    <TabBar>
      <TabCommon name="tab_members" title={['成员', 'Members']} />
      <TabCommon name="tab_sign_in" title={['签到', 'Sign in']} />
      <TabCommon name="tab_boxes" title={['段位宝箱', 'Chests']} />
      <TabCommon name="tab_shop" title={['商店', 'Shop']} />
    </TabBar>
    <stack grow={1}>
      <ViewUnionMembers name="item_members" fill />
      <ViewUnionSignIn name="item_sign_in" fill />
      <ViewUnionBox name="item_union_box" fill />
      <ViewUnionShop name="item_union_shop" fill />
    </stack>
  </Page>,
)
