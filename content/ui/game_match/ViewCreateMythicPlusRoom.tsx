import { component } from '#views'
import { ButtonLeft } from '../basic_component/ButtonLeft'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonRight } from '../basic_component/ButtonRight'
import { ItemHeroList } from '../basic_component/ItemHeroList'
import { ItemMythicPlusKey } from '../game_mythic_plus/ItemMythicPlusKey'
import { Card, Panel } from '../theme/Panel'
import { Heading, Note } from '../theme/texts'
import { ButtonShareRoom } from './ButtonShareRoom'

const choosing = { lock: 'choosing' }
const made = { lock: 'room made' }

/** The host of a key says what a partner must bring, and then invites one. */
export const ViewCreateMythicPlusRoom = component(
  { controllers: { lock: ['choosing', 'room made'] }, sample: [{}, { pages: made }] },
  <Panel width={610} title="mythic_name" gap={6}>
    <row gap={16} height={150}>
      <ItemMythicPlusKey name="item_key" margin={[0, 0, 0, 12]} />
      <Card look="lit" grow={1} height={140}>
        <column fill justify="center" align="center" show={choosing}>
          <Note text={['对队友的要求', 'Your partner needs']} align="center" width={360} height={32} />
          <row gap={6}>
            <ButtonLeft name="btn_left" />
            <Heading
              name="txt_fight_value"
              sample={['战力不限', 'Any power']}
              align="center"
              width={250}
              height={50}
            />
            <ButtonRight name="btn_right" />
          </row>
        </column>
        <column fill justify="center" align="center" show={made}>
          <Note name="txt_room" text="UI_describe_63" align="center" width={360} height={32} />
          <Heading name="txt_roomID" sample="482913" size={62} align="center" width={360} height={76} />
        </column>
      </Card>
    </row>
    <stack height={150}>
      <ItemHeroList name="list_hero" center scale={0.92} touchable={false} />
    </stack>
    <Note text="room_helper_comes" align="center" height={40} />
    <stack height={170}>
      <ButtonMain
        name="btn_create"
        title={['创建房间', 'Create room']}
        width={340}
        height={88}
        show={choosing}
      />
      <column gap={8} align="center" show={made}>
        <row live gap={16} width={516} justify="center">
          <ButtonShareRoom name="btn_chat" title={['发到聊天', 'Post in chat']} />
          <ButtonShareRoom name="btn_union_chat" title={['发到公会', 'Post in guild']} />
        </row>
        <ButtonShareRoom name="btn_share" title={['邀请好友', 'Invite friends']} />
      </column>
    </stack>
  </Panel>,
)
