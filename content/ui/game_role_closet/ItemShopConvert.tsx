import { component } from '#views'
import { card } from '../../art/frames'
import { ButtonExchange } from '../basic_component/ButtonExchange'
import { ItemSlot } from '../theme/cells'
import { Card } from '../theme/Panel'
import { Heading, Note } from '../theme/texts'

/** One offer of the closet's shop. */
export const ItemShopConvert = component(
  { width: 196, height: 256, controllers: { state: ['for sale', 'not for sale'] } },
  <Card
    fill
    align="center"
    gap={2}
    padding={[10, 8, 16, 8]}
    looks={{ state: { 'not for sale': { src: card('dull') } } }}
  >
    <Heading name="txt_name" sample="Mortarboard" size={22} align="center" width={176} height={32} />
    <ItemSlot />
    <Note name="txt_buy_tips" sample="5/5 left" size={20} align="center" width={176} height={28} />
    <stack>
      <ButtonExchange name="btn_buy" width={168} height={66} show={{ state: 'for sale' }} />
      <Note
        name="txt_state"
        sample="Needs 250 charm"
        align="center"
        width={168}
        height={60}
        show={{ state: 'not for sale' }}
      />
    </stack>
  </Card>,
)
