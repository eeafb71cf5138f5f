import { component } from '#views'
import { PrizeSlot, trackStates } from '../theme/cells'
import { Card } from '../theme/Panel'
import { Body } from '../theme/texts'

/** A prize, and the draws that it takes. */
export const ItemBingoTotalReward = component(
  { width: 168, height: 170, controllers: { state: trackStates } },
  <Card fill align="center" gap={4} padding={[14, 8, 16, 8]}>
    <PrizeSlot>
      <graph name="click" fill />
    </PrizeSlot>
    <Body
      name="txt_times"
      sample={['累计150次', '150 draws']}
      size={24}
      align="center"
      width={150}
      height={38}
    />
  </Card>,
)
