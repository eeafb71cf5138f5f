import { component } from '#views'
import { icon } from '../../art/icons'
import { ButtonAnswer } from '../basic_component/ButtonAnswer'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { DropList } from '../theme/lists'
import { Foot } from '../theme/Page'
import { Message, Panel } from '../theme/Panel'

/** Before a relation ends; or what a graduation brings. */
export const ViewGraduationTips = component(
  { width: 580, height: 540, controllers: { page_type: ['relieve', 'compensated', 'graduate', 'prize'] } },
  <Panel fill titleName="txt_tital" sample="apprentice_relieve_title">
    <Message name="txt_info" sample="apprentice_graduate_info" size={26} most={170} />
    <stack height={110} align="stretch">
      <DropList
        name="item_reward"
        align="center"
        show={{ page_type: ['compensated', 'graduate', 'prize'] }}
      />
      <image center src={icon('broken-heart', 100)} show={{ page_type: 'relieve' }} />
    </stack>
    <Foot live>
      <ButtonSecond
        name="btn_think"
        title={['再想想', 'Not yet']}
        width={220}
        show={{ page_type: ['relieve', 'compensated', 'graduate'] }}
      />
      <ButtonAnswer name="btn_ensure" title="common_ensure" width={220} />
    </Foot>
  </Panel>,
)
