import { component } from '#views'
import { icon } from '../../art/icons'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { Panel } from '../theme/Panel'
import { Note } from '../theme/texts'
import { ItemSettingSwitch } from './ItemSettingSwitch'

/** What the player can set, and their account. */
export const ViewSetting = component(
  { width: 590, height: 800 },
  <Panel fill title="setting_menu_setting" gap={12}>
    <list
      name="list_switch"
      of={ItemSettingSwitch}
      gap={8}
      align="center"
      selection="none"
      scroll={false}
      grow={1}
      sample={5}
    />
    <row live height={76} justify="center" gap={12}>
      <ButtonSecond
        name="btn_language"
        title={['English', '中文']}
        icon={icon('globe-with-meridians', 42)}
        width={258}
      />
      <ButtonSecond name="btn_exchange" title="UI_describe_96" icon={icon('wrapped-gift', 42)} width={258} />
    </row>
    <row live height={76} justify="center" gap={12}>
      <ButtonSecond name="btn_change_account" title={['切换账号', 'Log out']} width={258} />
      <ButtonSecond name="btn_destory_account" title="txt_destory_account_info" width={258} />
    </row>
    <Note name="txt_role_id" sample="setting_role_id" align="center" height={30} />
  </Panel>,
)
