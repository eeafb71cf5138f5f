import { component } from '#views'
import { swing } from '../theme/battle'
import { Card, Panel } from '../theme/Panel'
import { RoomPicture, speedPages } from '../theme/rooms'
import { Body, Heading, Note } from '../theme/texts'
import { ButtonShareRoom } from './ButtonShareRoom'

/** The host's room: its number, and ways to invite somebody. */
export const ViewCreateRoom = component(
  {
    controllers: { state: ['asking', 'waiting'], ...speedPages },
    transitions: { wait: { auto: -1, steps: swing('img_wait', 'rotation', [-10], [10], 700) } },
    sample: { pages: { state: 'waiting' } },
  },
  <Panel title={['等待好友', 'Waiting for a friend']}>
    <column align="center" gap={16}>
      <RoomPicture host="timekeeper" name="img_wait" picture="hourglass-not-done" />
      <Card look="lit" width={400} align="center" gap={0}>
        <Note text="UI_describe_63" align="center" width={360} height={32} />
        <stack width={360} height={84}>
          <Heading
            name="txt_roomID"
            sample="482913"
            size={68}
            align="center"
            fill
            show={{ state: 'waiting' }}
          />
          <Note text="UI_describe_64" size={28} align="center" fill show={{ state: 'asking' }} />
        </stack>
      </Card>
      <Body name="txt_info" sample="UI_describe_62" align="center" width={500} height={76} />
      <row live gap={16} width={516} justify="center">
        <ButtonShareRoom name="btn_share_chat" title={['发到聊天', 'Post in chat']} />
        <ButtonShareRoom name="btn_share_friend" title={['邀请好友', 'Invite friends']} />
      </row>
    </column>
  </Panel>,
)
