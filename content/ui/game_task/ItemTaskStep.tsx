import { component } from '#views'
import { ViewTipRedPoint } from '../basic_component/ViewTipRedPoint'
import { ClaimedMark, ClaimGlow, ItemSlot, paleWhenClaimed, trackStates } from '../theme/cells'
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
    <stack width={92} height={92}>
      <ClaimGlow />
      <ItemSlot on={paleWhenClaimed} />
      <ClaimedMark />
    </stack>
    <Heading name="txt_need" sample="120" size={22} align="center" width={92} height={30} />
    <ViewTipRedPoint name="redpoint" right={-6} top={-8} />
    <graph name="click" fill />
  </column>,
)
