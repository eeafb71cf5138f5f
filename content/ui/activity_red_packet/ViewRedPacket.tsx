import { component } from '#views'
import { glow } from '../../art/backgrounds'
import { icon } from '../../art/icons'
import { ButtonAd } from '../basic_component/ButtonAd'
import { ItemSlot } from '../theme/cells'
import { DropList } from '../theme/lists'
import { Foot } from '../theme/Page'
import { Panel } from '../theme/Panel'
import { Note } from '../theme/texts'

/** A red packet, to be had for a video. */
export const ViewRedPacket = component(
  {},
  <Panel width={520} height={650} tint="red" title="red_packet">
    <stack grow={1}>
      <image center src={glow()} width={360} height={360} />
      <image src={icon('red-envelope', 220)} rotation={-8} />
      <ItemSlot name="item_first" />
    </stack>
    <DropList align="center" />
    <Note name="txt_video" text="wish_pool_recharge_activity_watchTV_times" align="center" />
    <Foot>
      <ButtonAd name="btn_open" title={['拆开', 'Open']} width={280} />
    </Foot>
  </Panel>,
)
