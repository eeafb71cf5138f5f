import { component } from '#views'
import { ButtonMain } from '../basic_component/ButtonMain'
import { Foot } from '../theme/Page'
import { Chip, Message, Panel } from '../theme/Panel'
import { Body, Heading } from '../theme/texts'

/** How long a minor may still play today. */
export const ViewCountdown = component(
  { width: 580, height: 500 },
  <Panel fill titleName="txt_title" title="UI_describe_17">
    <Message name="txt_info" sample="limit_time_13">
      <Chip width={460}>
        <Body text="UI_describe_9" />
        <Heading name="txt_time" size={28} sample={['1小时29分59秒', '1h29m59s']} />
      </Chip>
    </Message>
    <Foot>
      <ButtonMain name="btn_ok" title="UI_describe_1" width={260} />
    </Foot>
  </Panel>,
)
