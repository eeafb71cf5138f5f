import { component } from '#views'
import { ButtonMain } from '../basic_component/ButtonMain'
import { Foot } from '../theme/Page'
import { Panel } from '../theme/Panel'
import { ItemActivityCommonInfo } from './ItemActivityCommonInfo'

/** The rules of an event. */
export const ViewAcitivityCommonInfo = component(
  { width: 570, height: 560 },
  <Panel fill titleName="txt_title" title={['活动规则', 'Rules']}>
    <list name="list_info" of={ItemActivityCommonInfo} align="center" selection="none" grow={1} sample={2} />
    <Foot>
      <ButtonMain name="btn_confrim" title={['知道了', 'Got it']} width={260} />
    </Foot>
    <loader name="loader_title" center="x" top={-76} width={360} height={64} touchable={false} />
  </Panel>,
)
