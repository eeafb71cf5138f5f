import { component } from '#views'
import { logo } from '../../art/titles'
import { theme } from '../../theme'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { ItemListScrollNumber } from '../basic_component/ItemListScrollNumber'
import { Field } from '../theme/Field'
import { Backdrop, Foot } from '../theme/Page'
import { Panel } from '../theme/Panel'

/** The developers' login. */
export const ViewGameLogin = component(
  theme.stage,
  <>
    <Backdrop name="rays" />
    <column center align="center" gap={28}>
      <image src={logo()} />
      <row gap={12} touchable={false}>
        <ItemListScrollNumber name="item_list1" />
        <ItemListScrollNumber name="item_list2" />
        <ItemListScrollNumber name="item_list3" />
      </row>
      <Panel title={['开发者登录', 'Developer login']}>
        <Field name="txt_name" prompt={['账号', 'Account']} sample="ann" />
        <Field name="txt_password" prompt={['密码', 'Password']} sample="••••••" />
        <Field name="txt_platform" prompt={['平台', 'Platform']} sample="1" />
        <Foot>
          <ButtonSecond name="btn_offline" title={['离线进入', 'Offline']} width={200} />
          <ButtonMain name="button_login" title={['登录', 'Log in']} width={240} />
        </Foot>
      </Panel>
    </column>
  </>,
)
