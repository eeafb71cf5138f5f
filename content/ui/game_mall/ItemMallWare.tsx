import { button } from '#views'
import { glow } from '../../art/backgrounds'
import { card, cell, button as face, plate } from '../../art/frames'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { ViewTipRedPoint } from '../basic_component/ViewTipRedPoint'
import { GoodsName } from '../theme/goods'
import { allQualities, byQuality } from '../theme/pages'
import { Caption, Count, Lacking } from '../theme/texts'

export const WARE = { width: 194, height: 276 }

const prices = ['items', 'lacking', 'money', 'free', 'video', 'closed'] as const
const faces = { money: 'gold', free: 'green', video: 'purple', closed: 'grey' } as const

/** Anything that the shop sells: its picture on the colour of its quality, and its price as a button. */
export const ItemMallWare = button(
  {
    ...WARE,
    controllers: {
      quality: allQualities,
      price: prices,
      tag: ['none', 'tag'],
      label: ['none', 'praised'],
    },
    sample: [
      { pages: { quality: 'purple', tag: 'tag', label: 'praised' } },
      { pages: { quality: 'blue', price: 'closed' } },
    ],
  },
  <>
    <image fill src={card()} on={{ price: { closed: { src: card('dull') } } }} />
    <column fill padding={[6, 10, 14, 10]} gap={4}>
      <GoodsName stock="txt_limit" width={174} />
      <stack grow={1}>
        <image fill src={cell('blue')} on={byQuality(allQualities)} />
        <image center src={glow(theme.colours.white, 140)} alpha={0.6} />
        <loader
          name="loader_icon"
          center
          width={104}
          height={104}
          sample={icon('gem-stone', 104)}
          on={{ price: { closed: { alpha: 0.55 } } }}
        />
        <Count name="txt_amount" sample="x300" size={25} left={8} right={10} bottom={10} height={32} />
      </stack>
      <stack height={60}>
        <image
          fill
          src={face('blue')}
          on={{
            price: Object.fromEntries(
              Object.entries(faces).map(([page, tint]) => [page, { src: face(tint) }]),
            ),
          }}
        />
        <row live left={8} right={8} top={2} bottom={9} gap={6} justify="center">
          <image src={icon('clapper-board', 34)} show={{ price: 'video' }} />
          <loader
            name="loader_cost"
            width={34}
            height={34}
            sample={icon('coin', 34)}
            show={{ price: ['items', 'lacking'] }}
          />
          <Caption
            name="txt_price"
            sample="120"
            size={24}
            show={{ price: prices.filter(page => page !== 'lacking') }}
          />
          <Lacking name="txt_price_red" sample="120" size={24} show={{ price: 'lacking' }} />
        </row>
      </stack>
    </column>
    <stack right={2} top={49} width={126} height={34} show={{ tag: 'tag' }}>
      <image fill src={plate('red')} />
      <Caption
        name="txt_tag"
        sample={['首充+300', 'First +300']}
        size={18}
        width={114}
        height={28}
        margin={[0, 0, 3, 0]}
      />
    </stack>
    <stack center="x" top={-14} width={104} height={34} show={{ label: 'praised' }}>
      <image fill src={plate('gold')} />
      <Caption
        name="txt_label"
        text={['推荐', 'Top pick']}
        size={18}
        width={92}
        height={28}
        margin={[0, 0, 3, 0]}
      />
    </stack>
    <ViewTipRedPoint name="redpoint" right={0} top={-2} />
  </>,
)
