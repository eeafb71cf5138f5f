import { component } from '#views'
import { claimLooks, PrizeSlot, trackStates } from '../theme/cells'
import { Card } from '../theme/Panel'
import { Heading } from '../theme/texts'

export const ItemEveryDaySignInReward = component(
  {
    width: 168,
    height: 168,
    controllers: { state: trackStates },
    sample: trackStates.map(state => ({ pages: { state } })),
  },
  <Card fill align="center" gap={4} padding={[10, 8, 20, 8]} looks={claimLooks}>
    <Heading name="txt_day" sample={['第1天', 'Day 1']} size={24} align="center" width={140} height={34} />
    <PrizeSlot />
  </Card>,
)
