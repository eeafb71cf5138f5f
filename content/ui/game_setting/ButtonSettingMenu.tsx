import { button } from '#views'
import { icon } from '../../art/icons'
import { Card } from '../theme/Panel'
import { Body } from '../theme/texts'

/** One place that the menu leads to. */
export const ButtonSettingMenu = button(
  { width: 168, height: 140, press: 0.95 },
  <Card fill align="center" gap={2} padding={[12, 6, 14, 6]}>
    <loader name="icon" width={76} height={76} sample={icon('gear', 84)} />
    <Body name="title" sample="setting_menu_battleRank" size={22} align="center" width={154} height={34} />
  </Card>,
)
