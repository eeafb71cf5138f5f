import { component } from '#views'
import { icon } from '../../art/icons'
import { ButtonPrice } from '../basic_component/ButtonPrice'
import { ItemSlot, QualityFrame } from '../theme/cells'
import { Note } from '../theme/texts'

/** What one pool of a stage sells. */
export const ItemLegendJournerGoods = component(
  { width: 280, height: 108, controllers: { state: ['sold out', 'on sale'], hero: ['chosen', 'to choose'] } },
  <row fill gap={10}>
    <stack>
      <ItemSlot />
      <stack fill touchable={false} show={{ hero: 'to choose' }}>
        <QualityFrame quality="orange" />
        <image center src={icon('white-question-mark', 56)} />
      </stack>
    </stack>
    <column grow={1}>
      <Note name="txt_num" sample={['剩余 2/2', '2/2 left']} align="center" height={30} />
      <ButtonPrice name="btn_buy" forMoney width={170} on={{ state: { 'sold out': { grayed: true } } }} />
    </column>
  </row>,
)
