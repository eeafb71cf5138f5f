import { type CommonProps, component } from '#views'
import { rays } from '../../art/backgrounds'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { claimLooks, PrizeSlot, trackStates } from './cells'
import { Card } from './Panel'
import { Body, Heading } from './texts'

/** Stands behind the one prize to which all others of a page lead, and behind no other. */
export const Sun = (props: CommonProps) => <image src={rays(theme.tints.gold[1], 170)} {...props} />

/** The last day's prize, below the small ones of the other days. */
export const starPrize = (width: number) =>
  component(
    {
      width,
      height: 140,
      controllers: { state: trackStates },
      sample: trackStates.map(state => ({ pages: { state } })),
    },
    <Card row fill look="warm" looks={claimLooks} gap={20} padding={[10, 38, 18, 28]}>
      <image src={icon('wrapped-gift', 96)} />
      <column grow={1} gap={2}>
        <Heading name="txt_day" sample={['第7天', 'Day 7']} size={34} height={46} />
        <Body text={['最终大奖', 'The final prize']} size={24} />
      </column>
      <stack>
        <Sun center />
        <PrizeSlot />
      </stack>
    </Card>,
  )
