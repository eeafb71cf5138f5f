import { component } from '#views'
import { TabList } from '../theme/lists'
import { SIDE } from './sizes'
import { ViewCelebrationBound } from './ViewCelebrationBound'
import { ViewCelebrationGift } from './ViewCelebrationGift'
import { ViewCelebrationReturnSign } from './ViewCelebrationReturnSign'
import { ViewMonthCardPage } from './ViewMonthCardPage'

/** The returning player's four tabs. */
export const ViewReturnFriendsMain = component(
  SIDE,
  <column fill gap={12}>
    <stack grow={1}>
      <ViewCelebrationBound name="itemCelebrationBound" fill />
      <ViewCelebrationReturnSign name="itemCelebrationReturnSign" fill hidden />
      <ViewCelebrationGift name="itemCelebrationGift" fill hidden />
      <ViewMonthCardPage name="itemMonthCardDiscount" fill hidden />
    </stack>
    <TabList titles={['old_friends_tab_bind', 'old_friends_tab_sign', 'old_friends_tab_gift']} />
  </column>,
)
