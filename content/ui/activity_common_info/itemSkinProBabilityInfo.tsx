import { component } from '#views'
import { icon } from '../../art/icons'
import { Card } from '../theme/Panel'
import { Body } from '../theme/texts'

/** One prize, and its chance or its number. */
export const itemSkinProBabilityInfo = component(
  { width: 500, height: 64 },
  <Card row fill padding={[4, 20, 10, 16]}>
    <loader name="loader_icon" width={40} height={40} sample={icon('coin', 40)} />
    <Body name="txt_skin_name" sample={['传说英雄卡', 'Legend hero card']} size={24} grow={1} height={40} />
    <Body name="txt_num" sample="1.25%" size={24} align="right" width={110} height={40} />
  </Card>,
)
