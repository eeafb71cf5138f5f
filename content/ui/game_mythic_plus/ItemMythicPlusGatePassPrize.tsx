import { component } from '#views'
import { icon } from '../../art/icons'
import { PrizeSlot, rewardStates } from '../theme/cells'

/** A prize of the pass; a tap takes it. */
export const ItemMythicPlusGatePassPrize = component(
  { width: 92, height: 92, controllers: { state: rewardStates, isrecharge: ['not bought', 'bought'] } },
  <>
    <PrizeSlot />
    <image
      src={icon('locked', 34)}
      left={-8}
      top={-8}
      touchable={false}
      show={{ isrecharge: 'not bought' }}
    />
    <graph name="click" fill />
  </>,
)
