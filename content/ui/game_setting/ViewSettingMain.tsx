import { component } from '#views'
import { Panel } from '../theme/Panel'
import { ButtonSettingMenu } from './ButtonSettingMenu'

/** The menu behind the top bar's button. Code makes it as high as its rows. */
export const ViewSettingMain = component(
  { width: 590, height: 744 },
  <Panel fill title="setting_menu" padding={12}>
    <list
      name="list_menu"
      of={ButtonSettingMenu}
      layout="grid"
      gap={10}
      align="center"
      selection="none"
      scroll={false}
      padding={[14, 0, 0, 0]}
      grow={1}
      sample={11}
    />
  </Panel>,
)
