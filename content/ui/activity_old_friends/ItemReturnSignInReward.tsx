import { component } from '#views'
import { claimLooks, PrizeSlot, trackStates } from '../theme/cells'
import { Card } from '../theme/Panel'
import { Heading } from '../theme/texts'

/** One day's present. */
export const ItemReturnSignInReward = component(
  { width: 190, height: 184, controllers: { state: trackStates } },
  <Card fill align="center" gap={8} looks={claimLooks}>
    <Heading name="txt_day" sample={['第1天', 'Day 1']} align="center" width={150} height={38} />
    <PrizeSlot />
  </Card>,
)
