import { component } from '#views'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { Foot } from '../theme/Page'
import { Card } from '../theme/Panel'
import { Heading, Note, Quiet } from '../theme/texts'
import { ItemOldFriendsPresent } from './ItemOldFriendsPresent'
import { TAB } from './sizes'

/** The own invite code. */
export const ViewPlayerInvite = component(
  { ...TAB, controllers: { plat_state: ['shares', 'copies'] } },
  <column fill gap={20} justify="center">
    <ItemOldFriendsPresent name="present" title={['首次分享即可获得', 'For your first invitation']} />
    <Card row padding={[16, 20, 24, 28]}>
      <column grow={1}>
        <Note text={['我的邀请码', 'My invite code']} size={24} height={34} />
        <Heading name="txt_id" sample="100234567" size={44} height={60} />
      </column>
      <ButtonSecond name="btn_copy" title={['复制', 'Copy']} width={160} />
    </Card>
    <Foot>
      <ButtonMain name="btn_bound" title={['邀请好友', 'Invite a friend']} width={340} />
    </Foot>
    <Quiet
      text={['邀请码会被复制，请发给好友', 'This copies your code. Send it to a friend']}
      align="center"
      height={30}
      show={{ plat_state: 'copies' }}
    />
  </column>,
)
