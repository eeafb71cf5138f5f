import { component } from '#views'
import { icon } from '../../art/icons'
import { claimLooks, PrizeSlot, trackStates } from '../theme/cells'
import { Card } from '../theme/Panel'
import { Body, Heading } from '../theme/texts'

/** The last day of the week, with its big prize. */
export const ItemEveryDaySignInLegendReward = component(
  { width: 528, height: 140, controllers: { state: trackStates } },
  <Card row fill look="warm" looks={claimLooks} gap={20} padding={[10, 38, 18, 28]}>
    <image src={icon('wrapped-gift', 96)} />
    <column grow={1} gap={2}>
      <Heading name="txt_day" sample={['第7天', 'Day 7']} size={34} height={46} />
      <Body text={['本周大奖', 'Prize of the week']} size={24} />
    </column>
    <PrizeSlot />
  </Card>,
)
