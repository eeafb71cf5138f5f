import { component } from '#views'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { ItemGender } from '../basic_component/ItemGender'
import { ItemHead } from '../basic_component/ItemHead'
import { Card } from '../theme/Panel'
import { RelationMark, relations } from '../theme/people'
import { Body, Note } from '../theme/texts'
import { ButtonFriendAgree } from './ButtonFriendAgree'
import { ButtonFriendRefuse } from './ButtonFriendRefuse'

const small = { width: 140, height: 68 }

/** Another player in any list of the friend panel. */
export const ItemFriend = component(
  {
    width: 560,
    height: 136,
    controllers: {
      state: ['stranger', 'applied', 'friend', 'blocked', 'applicant'],
      isOnline: ['away', 'online'],
      apprentice: relations,
    },
    sample: [{}, { pages: { state: 'friend', apprentice: 'master' } }, { pages: { state: 'applicant' } }],
  },
  <Card fill row padding={[10, 14, 16, 18]} gap={14}>
    <graph name="dragmask" fill />
    <ItemHead name="item_head" />
    <column live touchable={false} grow={1} height={106} justify="center">
      <row live gap={6} height={38}>
        <Body name="txt_name" sample="小火龙勇士" size={25} />
        <ItemGender name="item_gender" />
      </row>
      <row live gap={6} height={34}>
        <image src={icon('trophy', 28)} />
        <Body name="txt_cup_of_number" sample="2400" size={22} />
        <Note name="txt_sociaty" sample="星辰公会" size={19} />
      </row>
      <row live gap={10} height={34} show={{ state: 'friend' }}>
        <Note
          name="txt_state_time"
          sample="UI_describe_164"
          size={20}
          on={{ isOnline: { online: { color: theme.tints.green[2] } } }}
        />
        <RelationMark />
      </row>
    </column>
    <stack width={140}>
      <ButtonMain name="btn_add_friend" title={['添加', 'Add']} {...small} show={{ state: 'stranger' }} />
      <Note name="txt_apply" text="UI_describe_163" size={24} align="center" show={{ state: 'applied' }} />
      <ButtonSecond name="btn_chat" title={['私聊', 'Chat']} {...small} show={{ state: 'friend' }} />
      <ButtonSecond name="btn_remove" title={['移出', 'Unblock']} {...small} show={{ state: 'blocked' }} />
      <row gap={10} show={{ state: 'applicant' }}>
        <ButtonFriendRefuse name="btn_refuse" />
        <ButtonFriendAgree name="btn_agree" />
      </row>
    </stack>
  </Card>,
)
