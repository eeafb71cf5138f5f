import { component } from '#views'
import { icon } from '../../art/icons'
import { whole } from '../../skeletons/portrait'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { Field } from '../theme/Field'
import { HostBelow } from '../theme/Host'
import { TabList } from '../theme/lists'
import { Caption, Quiet } from '../theme/texts'
import { ItemFriend } from './ItemFriend'

/** Friends, the search for new ones, and the black list. */
export const ViewMyFriend = component(
  {
    width: 608,
    height: 910,
    controllers: { btn_state: ['list', 'add', 'black'], empty: ['people', 'nobody'] },
    sample: [{}, { pages: { btn_state: 'add', empty: 'nobody' } }],
  },
  <column fill gap={12}>
    <TabList titles={['friend_tab_list', 'friend_tab_add', 'friend_tab_black']} />
    <stack height={76} align="stretch">
      <row fill gap={10} show={{ btn_state: ['list', 'black'] }}>
        <image src={icon('handshake', 48)} show={{ btn_state: 'list' }} />
        <Caption
          name="txt_friend_num"
          sample="12/100"
          align={undefined}
          grow={1}
          height={44}
          show={{ btn_state: 'list' }}
        />
        <ButtonSecond name="btn_invite" title={['邀请有礼', 'Invite']} width={180} height={70} />
        <ButtonSecond name="btn_friend_request" title={['好友申请', 'Requests']} width={190} height={70} />
      </row>
      <row fill gap={10} show={{ btn_state: 'add' }}>
        <Field name="txt_input" prompt={['输入玩家ID', "Enter a player's ID"]} size={26} grow={1} />
        <ButtonSecond name="btn_search" title={['搜索', 'Search']} width={160} />
      </row>
    </stack>
    <HostBelow hero="dumpling" thing="speech-balloon" bottom={0} />
    <list name="list_people" of={ItemFriend} gap={8} stretch selection="none" grow={1} sample={4} />
    <column center gap={16} align="center" show={{ empty: 'nobody' }}>
      <image src={whole('company', 200)} />
      <Quiet name="txt_null" sample="friend_empty_list" size={26} align="center" width={560} height={44} />
    </column>
  </column>,
)
