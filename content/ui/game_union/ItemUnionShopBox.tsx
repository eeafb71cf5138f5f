import { component } from '#views'
import { chestPicture } from '../../art/chests'
import { ButtonExchange } from '../basic_component/ButtonExchange'
import { GoodsName } from '../theme/goods'
import { Card } from '../theme/Panel'

/** A box for guild coins. */
export const ItemUnionShopBox = component(
  { width: 196, height: 248 },
  <Card fill align="center" gap={2} padding={[8, 8, 18, 8]}>
    <GoodsName stock="txt_luck" width={176} />
    <loader name="loader_icon" width={94} height={94} sample={chestPicture('magic')} />
    <ButtonExchange name="loader_btn" width={168} height={64} />
    <graph name="click" left={0} right={0} top={0} height={150} />
  </Card>,
)
