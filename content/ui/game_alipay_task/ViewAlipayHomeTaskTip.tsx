import { component } from '#views'
import { icon } from '../../art/icons'
import { ButtonMain } from '../basic_component/ButtonMain'
import { Foot } from '../theme/Page'
import { Message, Panel } from '../theme/Panel'

export const ViewAlipayHomeTaskTip = component(
  { width: 540, height: 470 },
  <Panel fill title={['如何添加', 'How to add it']}>
    <Message
      text={[
        '在游戏中心点击“添加到首页”，然后回到游戏',
        'In the game centre, tap "Add to home page", then come back',
      ]}
      over={<image src={icon('mobile-phone-with-arrow', 130)} />}
    />
    <Foot>
      <ButtonMain name="btn_ensure" title={['前往游戏中心', 'Go to game centre']} width={340} />
    </Foot>
  </Panel>,
)
