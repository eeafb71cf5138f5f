import { component } from '#views'
import { theme } from '../../theme'
import { PrizeSlot, trackStates } from '../theme/cells'

const { size } = theme.cell

/** One prize of a tier. */
export const ItemFundPrize = component(
  { width: size, height: size, controllers: { state: trackStates } },
  <>
    <PrizeSlot />
    <graph name="click" fill />
  </>,
)
