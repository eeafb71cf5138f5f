import { component } from '#views'
import { icon } from '../../art/icons'
import { ButtonPrice } from '../basic_component/ButtonPrice'
import { Card } from '../theme/Panel'
import { Heading } from '../theme/texts'

/** One lease and its price. */
export const ItemFarmLease = component(
  { width: 512, height: 112 },
  <Card fill row padding={[12, 16, 18, 20]}>
    <image src={icon('placard', 64)} />
    <Heading name="txt_name" grow={1} sample="farm_lease_30" />
    <ButtonPrice name="btn_buy" forMoney width={170} sample={{ title: '¥68' }} />
  </Card>,
)
