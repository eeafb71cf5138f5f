import { component } from '#views'
import { card } from '../../art/frames'
import { icon } from '../../art/icons'
import { done } from '../../art/marks'
import { theme } from '../../theme'
import { Card } from '../theme/Panel'
import { platforms } from '../theme/pages'
import { Heading } from '../theme/texts'
import { ButtonCost } from './ButtonCost'
import { ButtonHelp } from './ButtonHelp'
import { ButtonMain } from './ButtonMain'
import { ItemRewardIcon } from './ItemRewardIcon'

/** Gift of one day: buy, pay with items or claim. */
export const ItemDayGift = component(
  {
    width: 540,
    height: 138,
    controllers: {
      state: ['not open', 'buy', 'claim', 'claimed', 'pay with items'],
      is_final: ['day gift', 'final prize'],
      platform: platforms,
    },
    sample: [
      { pages: { state: 'claim' } },
      { pages: { state: 'pay with items' } },
      { pages: { state: 'claimed' } },
      { pages: { is_final: 'final prize' } },
    ],
  },
  <Card
    row
    fill
    padding={[12, 14, 18, 14]}
    looks={{
      is_final: { 'final prize': { src: card('gold') } },
      state: { claimed: { src: card('dull') }, claim: { src: card('lit') } },
    }}
  >
    <column width={96} gap={0} align="center">
      <Heading name="txt_day" sample={['第 1 天', 'Day 1']} size={22} align="center" width={96} height={30} />
      <loader name="loader_box" width={76} height={76} sample={icon('wrapped-gift', 76)} />
    </column>
    <list
      name="list_item"
      of={ItemRewardIcon}
      layout="row"
      gap={8}
      grow={1}
      height={theme.cell.size}
      sample={2}
    />
    <stack width={148}>
      <ButtonMain name="btn_buy" width={148} show={{ state: 'buy' }} sample={{ title: '¥6' }} />
      <ButtonCost name="btn_cost" width={148} show={{ state: 'pay with items' }} />
      <ButtonMain name="btn_get" width={148} title={['领取', 'Claim']} show={{ state: 'claim' }} />
      <image src={done(60)} show={{ state: 'claimed' }} />
      <image src={icon('locked', 56)} show={{ state: 'not open' }} />
    </stack>
    <ButtonHelp name="btn_info" left={-8} bottom={6} show={{ is_final: 'final prize' }} />
  </Card>,
)
