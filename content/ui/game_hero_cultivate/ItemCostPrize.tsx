import { component } from '#views'
import { icon } from '../../art/icons'
import { Caption, Lacking } from '../theme/texts'

/** One cost of the next level. */
export const ItemCostPrize = component(
  { width: 156, height: 48, controllers: { is_enough: ['enough', 'lacking'] } },
  <row live gap={4} fill>
    <loader name="icon" width={42} height={42} sample={icon('coin', 42)} />
    <Caption name="text_num" sample="x60,000" size={24} show={{ is_enough: 'enough' }} />
    <Lacking name="text_num_red" sample="x60,000" size={24} show={{ is_enough: 'lacking' }} />
  </row>,
)
