import { component } from '#views'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ItemUpdateLog } from '../basic_component/ItemUpdateLog'
import { Panel } from '../theme/Panel'

/** What each version has brought. */
export const ViewUpdateLog = component(
  { width: 590, height: 760 },
  <Panel fill title="setting_menu_log">
    <list name="list_log" of={ItemUpdateLog} align="center" selection="none" grow={1} sample={3} />
    <ButtonMain name="btn_confirm" title={['知道了', 'Got it']} alignSelf="center" width={260} />
  </Panel>,
)
