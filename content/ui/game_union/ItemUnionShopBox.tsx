import { component } from '#views'
import { chestPicture } from '../../art/chests'
import { ButtonExchange } from '../basic_component/ButtonExchange'
import { Card } from '../theme/Panel'
import { Body, Note } from '../theme/texts'

/** A box for guild coins. */
export const ItemUnionShopBox = component(
  { width: 196, height: 248 },
  <Card fill align="center" gap={2} padding={[8, 8, 18, 8]}>
    <loader name="loader_icon" width={98} height={98} sample={chestPicture('magic')} />
    <Body name="txt_name" sample="item_name_631001" size={22} align="center" width={176} height={30} />
    <Note name="txt_luck" sample="Luck +25" size={19} align="center" height={24} />
    <ButtonExchange name="loader_btn" width={168} height={64} />
    <graph name="click" left={0} right={0} top={0} height={150} />
  </Card>,
)
