import { component } from '#views'
import { Body } from '../theme/texts'
import { CheckBoxCommon } from './CheckBoxCommon'

/** Checkbox with its label in the message box. */
export const ViewAlertCheckbox = component(
  { width: 460, height: 58 },
  <row live justify="center" gap={4}>
    <CheckBoxCommon name="btn_checkbox" width={58} sample={{ title: '' }} />
    <Body name="txt_checkbox" sample={['今日不再提示', "Don't ask again today"]} size={24} />
  </row>,
)
