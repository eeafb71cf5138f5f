import { component } from '#views'
import { card } from '../../art/frames'
import { ItemSlot } from '../theme/cells'
import { Heading } from '../theme/texts'

/** A prize as a large picture with its name. */
export const ItemLargePrize = component(
  { width: 192, height: 270 },
  <column fill align="center" padding={[20, 8, 24, 8]} gap={10}>
    <image fill src={card('warm')} />
    <stack width={160} height={160}>
      <ItemSlot scale={1.6} />
    </stack>
    <Heading name="txt_name" sample={['钻石', 'Diamonds']} size={24} align="center" width={172} height={50} />
  </column>,
)
