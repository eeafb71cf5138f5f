import { component } from '#views'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { Panel } from '../theme/Panel'
import { RoomPicture, speedPages } from '../theme/rooms'
import { Body } from '../theme/texts'

/** Make a room, or join one. */
export const ViewRoomMain = component(
  { controllers: speedPages },
  <Panel title={['好友房间', 'Play with a friend']}>
    <column align="center" gap={16}>
      <RoomPicture host="elf" picture="house-with-garden" />
      <Body name="txt_info" sample="coor_prize_limit_max" align="center" width={500} height={100} />
      <row gap={16}>
        <ButtonSecond name="btn_join" title={['加入房间', 'Join a room']} width={250} />
        <ButtonMain name="btn_create" title={['创建房间', 'Create a room']} width={250} />
      </row>
    </column>
  </Panel>,
)
