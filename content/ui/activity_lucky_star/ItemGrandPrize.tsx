import { component } from '#views'
import { done } from '../../art/marks'
import { ItemSlot } from '../theme/cells'

/** A grand prize of the floor, ticked once it is found. */
export const ItemGrandPrize = component(
  { width: 92, height: 92, controllers: { state: ['hidden', 'found'] } },
  <stack fill>
    <ItemSlot on={{ state: { found: { alpha: 0.45 } } }} />
    <image name="img_found" src={done()} touchable={false} show={{ state: 'found' }} />
  </stack>,
)
