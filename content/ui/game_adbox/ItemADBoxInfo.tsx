import { component } from '#views'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { Card } from '../theme/Panel'
import { Body } from '../theme/texts'

/** A place with videos. */
export const ItemADBoxInfo = component(
  { width: 532, height: 108 },
  <Card fill row padding={[10, 16, 16, 20]}>
    <Body name="task_info" grow={1} height={70} sample="adbox_source_tasks" />
    <ButtonSecond name="btn_leave" title={['前往', 'Go']} width={130} />
  </Card>,
)
