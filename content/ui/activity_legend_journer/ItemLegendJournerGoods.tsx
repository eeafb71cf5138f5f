import { component } from '#views'
import { ButtonPrice } from '../basic_component/ButtonPrice'
import { ItemSlot } from '../theme/cells'
import { Note } from '../theme/texts'

/** What one pool of a stage sells. */
export const ItemLegendJournerGoods = component(
  { width: 280, height: 108, controllers: { state: ['sold out', 'on sale'] } },
  <row fill gap={10}>
    <ItemSlot />
    <column grow={1}>
      <Note name="txt_num" sample={['剩余 2/2', '2/2 left']} align="center" height={30} />
      <ButtonPrice name="btn_buy" width={170} on={{ state: { 'sold out': { grayed: true } } }} />
    </column>
  </row>,
)
