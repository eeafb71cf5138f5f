import { component } from '#views'
import { mark } from '../../art/marks'
import { theme } from '../../theme'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { ItemSlot } from '../theme/cells'
import { Card } from '../theme/Panel'

/** Something spare, and what it gives. */
export const ItemHeroSkinResolve = component(
  { width: 532, height: 128 },
  <Card row fill>
    <ItemSlot name="item_skin" />
    <image src={mark('right', 40, theme.tints.green[0])} />
    <ItemSlot name="item_reward" />
    <row grow={1} />
    <ButtonSecond name="btn_reward" title={['分解', 'Break up']} width={180} height={66} />
  </Card>,
)
