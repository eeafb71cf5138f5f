import { component } from '#views'
import { card } from '../../art/frames'
import { icon } from '../../art/icons'
import { done } from '../../art/marks'
import { ButtonCost } from '../basic_component/ButtonCost'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonPrice } from '../basic_component/ButtonPrice'
import { ClaimPoint } from '../theme/cells'
import { DropList } from '../theme/lists'
import { Card } from '../theme/Panel'
import { Sun } from '../theme/starPrize'
import { Heading, Note } from '../theme/texts'

const BUTTON = 148
const pale = { alpha: 0.5 }

/** The gift of one day, and the one way to have it. */
export const ItemDayGift = component(
  {
    width: 608,
    height: 124,
    controllers: {
      state: ['not open', 'buy', 'claim', 'claimed', 'pay with items', 'by mail', 'on sale later', 'missed'],
      special: ['usual', 'special'],
      is_final: ['day gift', 'final prize'],
    },
    sample: [
      { pages: { state: 'claim' } },
      { pages: { state: 'claimed' } },
      { pages: { is_final: 'final prize' } },
      { pages: { state: 'on sale later' }, btn_later: { title: '¥6' } },
      { pages: { state: 'missed' } },
    ],
  },
  <Card
    row
    fill
    padding={[8, 16, 16, 12]}
    gap={10}
    looks={{
      state: {
        claimed: { src: card('dull') },
        missed: { src: card('dull') },
        claim: { src: card('gold') },
      },
    }}
  >
    <image fill src={card('warm')} show={{ is_final: 'final prize', state: 'not open' }} />
    {/* Flat, so that its rays end with the card. */}
    <Sun
      left={78}
      top={3}
      width={200}
      height={110}
      show={{ is_final: 'final prize', state: ['not open', 'claim'] }}
    />
    <column width={110} gap={2} align="center">
      <Heading name="txt_day" sample={['第1天', 'Day 1']} size={24} align="center" width={110} height={32} />
      <stack>
        <loader
          name="loader_box"
          width={64}
          height={64}
          src={icon('wrapped-gift', 64)}
          show={{ is_final: 'day gift' }}
        />
        <image src={icon('trophy', 64)} show={{ is_final: 'final prize' }} />
        <image right={-16} top={-4} src={icon('glowing-star', 40)} show={{ special: 'special' }} />
      </stack>
    </column>
    <DropList grow={1} on={{ state: { claimed: pale, missed: pale } }} />
    <stack width={BUTTON}>
      <ButtonPrice name="btn_buy" forMoney width={BUTTON} show={{ state: 'buy' }} sample={{ title: '¥6' }} />
      <ButtonCost name="btn_cost" width={BUTTON} show={{ state: 'pay with items' }} />
      <ButtonMain name="btn_get" width={BUTTON} title="gift_claim" show={{ state: 'claim' }} />
      <ClaimPoint show={{ state: 'claim' }} />
      <image name="img_claimed" src={done(60)} show={{ state: 'claimed' }} />
      <image src={icon('locked', 56)} show={{ state: 'not open' }} />
      <image src={icon('love-letter', 64)} show={{ state: 'by mail' }} />
      <ButtonCost name="btn_later" width={BUTTON} grayed show={{ state: 'on sale later' }} />
      <image src={icon('locked', 44)} left={-16} top={-12} show={{ state: 'on sale later' }} />
      <Note text={['已错过', 'Missed']} align="center" width={BUTTON} show={{ state: 'missed' }} />
      <graph name="click_locked" fill show={{ state: ['not open', 'on sale later'] }} />
    </stack>
  </Card>,
)
