import { component } from '#views'
import { mark } from '../../art/marks'
import { theme } from '../../theme'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { DropList } from '../theme/lists'
import { Foot } from '../theme/Page'
import { Panel } from '../theme/Panel'

/** Old runes over what they become. */
export const ViewRuneConvertPage = component(
  {},
  <Panel title={['符文转换', 'Convert runes']} tint="purple">
    <DropList name="list_old" align="center" />
    <image src={mark('down', 56, theme.tints.green[0])} alignSelf="center" />
    <DropList name="list_new" align="center" />
    <Foot>
      <ButtonSecond name="btn_info" title={['旧符文', 'Old runes']} />
      <ButtonMain name="btn_convert" title={['转换', 'Convert']} width={240} />
    </Foot>
  </Panel>,
)
