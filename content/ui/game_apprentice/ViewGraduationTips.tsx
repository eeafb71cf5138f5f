import { component } from '#views'
import { icon } from '../../art/icons'
import { ButtonAnswer } from '../basic_component/ButtonAnswer'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { DropList } from '../theme/lists'
import { Foot } from '../theme/Page'
import { Message, Question } from '../theme/Panel'
import { Sentences } from '../theme/texts'

/** Before a relation ends; or what a graduation brings. */
export const ViewGraduationTips = component(
  { width: 580, height: 540, controllers: { page_type: ['relieve', 'compensated', 'graduate', 'prize'] } },
  <Question>
    <Message
      name="txt_tital"
      size={32}
      sample={['确定与小火龙勇士解除师徒关系吗？', 'End the mentorship with BraveHeroine3?']}
    >
      <Sentences name="txt_info" sample="apprentice_graduate_info" size={26} most={170} />
      <DropList
        name="item_reward"
        align="center"
        width={500}
        height={110}
        show={{ page_type: ['compensated', 'graduate', 'prize'] }}
      />
      <image src={icon('broken-heart', 100)} show={{ page_type: 'relieve' }} />
    </Message>
    <Foot live>
      <ButtonSecond
        name="btn_think"
        title={['再想想', 'Not yet']}
        width={220}
        show={{ page_type: ['relieve', 'compensated', 'graduate'] }}
      />
      <ButtonAnswer name="btn_ensure" title="common_ensure" width={220} />
    </Foot>
  </Question>,
)
