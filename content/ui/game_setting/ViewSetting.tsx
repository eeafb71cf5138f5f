import { component } from '#views'
import { icon } from '../../art/icons'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { Panel } from '../theme/Panel'
import { Note } from '../theme/texts'
import { ItemSettingSwitch } from './ItemSettingSwitch'

/** What the player can set, and their account. */
export const ViewSetting = component(
  { width: 590, height: 810 },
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
      <ButtonSecond name="btn_change_account" title={['退出登录', 'Log out']} width={258} />
      <ButtonSecond name="btn_destory_account" title="txt_destory_account_info" width={258} />
    </row>
    <row live height={66} justify="center" gap={12}>
      <column width={266} justify="center">
        <Note name="txt_role_id" sample="setting_role_id" align="center" height={30} />
        <Note name="txt_phone" sample="setting_service_phone" align="center" height={30} />
      </column>
      <ButtonMain name="btn_guest" title="setting_guest" width={258} height={66} />
    </row>
  </Panel>,
)
