import { component } from '#views'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { Field } from '../theme/Field'
import { Foot } from '../theme/Page'
import { Caption, Quiet } from '../theme/texts'
import { ButtonAsStudent } from './ButtonAsStudent'
import { ButtonAsTeacher } from './ButtonAsTeacher'
import { ItemActiveTime } from './ItemActiveTime'

/** The registration, and the place where it is changed. */
export const ViewApprenticeApply = component(
  {
    width: 608,
    height: 830,
    controllers: { state: ['registers', 'edits'] },
    sample: [{}, { pages: { state: 'edits' } }],
  },
  <column fill gap={14} justify="around">
    <column gap={14}>
      <row justify="between">
        <ButtonAsStudent name="btn_student" />
        <ButtonAsTeacher name="btn_teacher" />
      </row>
      <Quiet name="txt_need" sample="apprentice_need_teacher" size={23} align="center" height={36} />
    </column>
    <column gap={10}>
      <Caption text={['常在线的时间', 'When do you play?']} align={undefined} />
      <list name="list_time" of={ItemActiveTime} layout="row" gap={7} scroll={false} height={62} sample={5} />
    </column>
    <Field name="txt_input" prompt="apprentice_manifesto_tip" size={26} />
    <Foot live>
      <ButtonMain
        name="btn_register"
        title={['登记', 'Register']}
        width={300}
        show={{ state: 'registers' }}
      />
      <ButtonSecond name="btn_back" title={['返回', 'Back']} width={200} show={{ state: 'edits' }} />
      <ButtonMain name="btn_save" title={['保存', 'Save']} width={300} show={{ state: 'edits' }} />
    </Foot>
  </column>,
)
