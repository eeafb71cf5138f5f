import { component } from '#views'
import { card, cellHighlight, plate } from '../../art/frames'
import { ButtonCost } from '../basic_component/ButtonCost'
import { ItemSlot } from '../theme/cells'
import { GoodsName } from '../theme/goods'
import { Card } from '../theme/Panel'
import { Caption } from '../theme/texts'

const soldOut = { state: 'sold out' }

/** One good of an event's shop, with its limit and its price. */
export const ItemListConvert = component(
  {
    width: 196,
    height: 248,
    controllers: {
      state: ['on sale', 'sold out'],
      special: ['usual', 'highlighted'],
    },
    sample: [{}, { pages: soldOut }],
  },
  <Card
    fill
    align="center"
    gap={4}
    padding={[4, 12, 10, 12]}
    looks={{ state: { 'sold out': { src: card('dull') } } }}
  >
    <GoodsName stock="txt_sale" />
    <image left={0} right={0} top={0} bottom={6} src={cellHighlight()} show={{ special: 'highlighted' }} />
    <ItemSlot on={{ state: { 'sold out': { alpha: 0.5 } } }} />
    <stack width={168} height={76}>
      <ButtonCost name="btn_cost" width={168} show={{ state: 'on sale' }} />
      <image src={plate('grey')} width={160} height={52} show={soldOut} />
      <Caption
        name="text_sellout"
        text={['已售罄', 'Sold out']}
        size={24}
        width={150}
        height={44}
        show={soldOut}
      />
      <graph name="sellout" fill show={soldOut} />
    </stack>
    <loader name="discount_icon" left={-4} top={40} width={64} height={48} touchable={false} />
  </Card>,
)
