import { button } from '#views'
import { card, button as face } from '../../art/frames'
import { done } from '../../art/marks'
import { ItemSlot } from '../theme/cells'
import { Card } from '../theme/Panel'
import { Note } from '../theme/texts'
import { ItemExchageCurrency } from './ItemExchageCurrency'

const bought = { state: 'bought' }

/** Goods with one or two prices. */
export const ItemElfShopGoods = button(
  { width: 196, height: 180, press: 0.96, controllers: { state: ['on offer', 'bought'] } },
  <Card
    fill
    align="center"
    gap={4}
    padding={[10, 8, 14, 8]}
    looks={{ state: { bought: { src: card('dull') } } }}
  >
    <stack>
      <ItemSlot on={{ state: { bought: { alpha: 0.5 } } }} />
      <image src={done()} show={bought} />
    </stack>
    <stack width={180} height={60}>
      <image fill src={face('blue')} show={{ state: 'on offer' }} />
      <list
        name="list_cost"
        of={ItemExchageCurrency}
        layout="row"
        align="center"
        scroll={false}
        selection="none"
        width={172}
        height={44}
        margin={[0, 0, 6, 0]}
        sample={2}
        show={{ state: 'on offer' }}
      />
      <Note name="txt_bought" text="UI_describe_305" align="center" width={170} height={40} show={bought} />
    </stack>
  </Card>,
)
