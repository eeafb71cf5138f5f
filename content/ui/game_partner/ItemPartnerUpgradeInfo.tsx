import { component } from '#views'
import { card } from '../../art/frames'
import { Card } from '../theme/Panel'
import { Body, Heading } from '../theme/texts'

/** What a partner does at one level. */
export const ItemPartnerUpgradeInfo = component(
  { width: 520, height: 124, controllers: { current: ['other', 'reached'] } },
  <Card fill row padding={[10, 16, 16, 18]} looks={{ current: { reached: { src: card('lit') } } }}>
    <Heading name="txt_level" sample="Lv.3" width={76} height={44} />
    <Body
      name="txt_skillInfo"
      sample="partner_explore_624501"
      size={21}
      grow={1}
      height={92}
      fit={undefined}
    />
  </Card>,
)
