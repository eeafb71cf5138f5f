import { component } from '#views'
import { icon } from '../../art/icons'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { Card } from '../theme/Panel'
import { Body, Heading } from '../theme/texts'
import { ItemTaskStep } from './ItemTaskStep'

/** The points that achievements have brought, and the next prize for them. */
export const ItemTaskPoints = component(
  { width: 540, height: 152 },
  <Card row fill look="warm" gap={12} padding={[14, 14, 14, 18]}>
    <column grow={1} gap={4}>
      <row gap={8}>
        <image src={icon('chequered-flag', 52)} />
        <Heading name="txt_point" sample="120" size={40} grow={1} height={54} />
      </row>
      <Body
        name="txt_phase"
        sample={['成就点数达到200可领取', 'Reach 200 points for this reward']}
        size={20}
        height={52}
      />
    </column>
    <ItemTaskStep name="item_reward" />
    <ButtonSecond name="btn_look" title={['一览', 'See all']} width={120} />
  </Card>,
)
