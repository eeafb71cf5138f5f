import { component } from '#views'
import { card } from '../../art/frames'
import { DropList } from '../theme/lists'
import { Card } from '../theme/Panel'
import { Heading } from '../theme/texts'

/** What one level of the shop adds. */
export const ItemElfShopHelp = component(
  { width: 532, height: 124, controllers: { is_select: ['another level', 'own level'] } },
  <Card row fill padding={[8, 12, 16, 20]} looks={{ is_select: { 'own level': { src: card('lit') } } }}>
    <Heading name="txt_show_name" sample="elf_shop_reward_lv_1" size={26} width={180} height={40} />
    <DropList name="list_reward_show" grow={1} />
  </Card>,
)
