import { component } from '#views'
import { glow } from '../../art/backgrounds'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { Message, Panel } from '../theme/Panel'

const CHOICE = 'choice'
const CONNECTING = 'connecting again, buttons hidden'

/** Shown when the connection is lost: connect again or go back to the login. */
export const ViewOffNet = component(
  {
    width: 580,
    height: 520,
    controllers: { state: [CHOICE, CONNECTING] },
    transitions: {
      searching: {
        auto: -1,
        page: ['state', CONNECTING],
        steps: [
          { child: 'antenna', property: 'rotation', ms: 500, from: [0], to: [-14], ease: 'cubicInOut' },
          { child: 'antenna', property: 'rotation', at: 500, ms: 900, to: [14], ease: 'cubicInOut' },
          { child: 'antenna', property: 'rotation', at: 1400, ms: 500, to: [0], ease: 'cubicInOut' },
        ],
      },
    },
    sample: [{}, { pages: { state: CONNECTING } }],
  },
  <Panel fill titleName="txt_title" title="off_net_txt_title" close={false}>
    <Message
      name="txt_content"
      text="off_net_txt_content"
      on={{ state: { [CONNECTING]: { text: ['正在重新连接…', 'Connecting…'] } } }}
      over={
        <stack width={150} height={130}>
          <image fill src={glow(theme.tints.blue[0])} />
          <image name="antenna" src={icon('satellite-antenna', 112)} />
        </stack>
      }
    />
    <row justify="center" gap={20} height={76}>
      <ButtonSecond name="btn_login" title="off_net_btn_login" show={{ state: CHOICE }} />
      <ButtonMain name="btn_reconnect" title="off_net_btn_reconnect" show={{ state: CHOICE }} />
    </row>
  </Panel>,
)
