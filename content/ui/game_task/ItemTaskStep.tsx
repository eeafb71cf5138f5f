import { component } from '#views'
import { PrizeSlot, trackStates } from '../theme/cells'
import { Heading } from '../theme/texts'

/** A prize on the way through the day, and the number that it takes. */
export const ItemTaskStep = component(
  {
    width: 96,
    height: 124,
    controllers: { state: trackStates },
    sample: trackStates.map(state => ({ pages: { state } })),
  },
  <column fill align="center">
    <PrizeSlot />
    <Heading name="txt_need" sample="120" size={22} align="center" width={92} height={30} />
    <graph name="click" fill />
  </column>,
)
