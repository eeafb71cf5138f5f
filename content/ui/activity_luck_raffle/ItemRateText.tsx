import { component } from '#views'
import { icon } from '../../art/icons'
import { Card } from '../theme/Panel'
import { Body } from '../theme/texts'

/** A prize and its chance. */
export const ItemRateText = component(
  { width: 520, height: 68 },
  <Card row fill padding={[6, 20, 12, 14]}>
    <loader name="loader_icon" width={44} height={44} sample={icon('coin', 44)} />
    <Body name="txt_name" sample={['金币 x200', 'Gold x200']} grow={1} height={46} />
    <Body name="txt_rate" sample="30%" align="right" width={110} height={46} />
  </Card>,
)
