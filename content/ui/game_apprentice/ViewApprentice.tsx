import { component } from '#views'
import { ButtonHelp } from '../basic_component/ButtonHelp'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { ViewApprenticeApply } from './ViewApprenticeApply'
import { ViewApprenticeGraduate } from './ViewApprenticeGraduate'
import { ViewApprenticeMain } from './ViewApprenticeMain'
import { ViewApprenticeTask } from './ViewApprenticeTask'

const small = { width: 170, height: 66 }

/** The tab of masters and apprentices: what is always at hand, and one of four pages. */
export const ViewApprentice = component(
  { width: 608, height: 910 },
  <column fill gap={12}>
    <row gap={8} height={68}>
      <ButtonSecond name="btn_honor" title="apprentice_honour" {...small} />
      <ButtonSecond name="btn_note" title="apprentice_history" {...small} />
      <ButtonSecond name="btn_applyList" title={['申请', 'Requests']} {...small} />
      <ButtonHelp name="btn_info_tips" right={0} />
    </row>
    <stack grow={1}>
      <ViewApprenticeApply name="panel_apply" fill />
      <ViewApprenticeMain name="panel_main" fill hidden />
      <ViewApprenticeTask name="panel_task" fill hidden />
      <ViewApprenticeGraduate name="panel_gradute" fill hidden />
    </stack>
  </column>,
)
