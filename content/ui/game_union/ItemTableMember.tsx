import { component } from '#views'
import { emptyCell } from '../../art/frames'
import { icon } from '../../art/icons'
import { ItemHead } from '../basic_component/ItemHead'

/** A seat in a list of tables. */
export const ItemTableMember = component(
  { width: 64, height: 76, controllers: { seat: ['free', 'guest', 'leader'] } },
  <>
    <image src={emptyCell()} left={0} bottom={0} width={64} height={64} show={{ seat: 'free' }} />
    <ItemHead
      name="item_head"
      left={0}
      bottom={0}
      width={64}
      height={64}
      show={{ seat: ['guest', 'leader'] }}
    />
    <image src={icon('crown', 30)} center="x" top={-2} show={{ seat: 'leader' }} />
  </>,
)
