import { component } from '#views'
import { whole } from '../../skeletons/portrait'
import { Message, Panel } from '../theme/Panel'
import { Note } from '../theme/texts'

/** Tells of the game's official account. */
export const ViewWechatOfficial = component(
  { width: 580, height: 520 },
  <Panel fill title="setting_menu_official_accounts">
    <Message
      name="txt_tips"
      text="txt_setting_weChat_official_tips"
      over={<image src={whole('company', 230)} />}
    >
      <Note text="txt_setting_weChat_official_tips_1" size={24} align="center" width={500} height={64} />
    </Message>
  </Panel>,
)
