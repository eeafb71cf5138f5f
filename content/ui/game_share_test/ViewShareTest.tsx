import { component } from '#views'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { Field } from '../theme/Field'
import { Panel } from '../theme/Panel'

/** For developers: enters as the guest of another player, and lets rewards fly. */
export const ViewShareTest = component(
  { width: 560, height: 440 },
  <Panel fill title={['测试', 'Tests']} justify="between">
    <Field name="txt_input_ID" prompt={['分享者的ID', "The sharer's id"]} />
    <ButtonMain name="btn_share" title={['绑定', 'Bind']} width={280} alignSelf="center" />
    <row gap={12} justify="center">
      <ButtonSecond name="btn_fly" title={['飞行', 'Fly']} width={220} />
      <ButtonSecond name="btn_move" title={['移动', 'Move']} width={220} />
    </row>
  </Panel>,
)
