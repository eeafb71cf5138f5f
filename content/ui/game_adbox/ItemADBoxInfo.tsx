import { component } from '#views'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { ProgressCommon } from '../basic_component/ProgressCommon'
import { Card } from '../theme/Panel'
import { Body } from '../theme/texts'

/** A place with videos. */
export const ItemADBoxInfo = component(
  { width: 532, height: 100 },
  <Card fill row padding={[10, 16, 16, 20]}>
    <column grow={1} gap={4}>
      <Body name="task_info" height={40} sample="adbox_source_tasks" />
      <ProgressCommon name="progress_bar" width={340} height={28} />
    </column>
    <ButtonSecond name="btn_leave" title={['前往', 'Go']} width={130} />
  </Card>,
)
