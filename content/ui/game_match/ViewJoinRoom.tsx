import { component } from '#views'
import { ButtonMain } from '../basic_component/ButtonMain'
import { Field } from '../theme/Field'
import { Panel } from '../theme/Panel'
import { RoomPicture, speedPages } from '../theme/rooms'
import { Body } from '../theme/texts'

/** Asks for a room's number. */
export const ViewJoinRoom = component(
  { controllers: speedPages },
  <Panel title={['加入房间', 'Join a room']}>
    <column align="center" gap={16}>
      <RoomPicture host="smith" picture="key" />
      <Body text="UI_describe_67" align="center" width={500} height={70} />
      <row width={400}>
        <Field name="txt_roomID" prompt="UI_describe_63" grow={1} height={88} size={40} align="center" />
      </row>
      <ButtonMain name="btn_join" title={['加入', 'Join']} width={300} />
    </column>
  </Panel>,
)
