import { component } from '#views'
import { Card } from '../theme/Panel'
import { Heading } from '../theme/texts'
import { ItemLegendJournerGoods } from './ItemLegendJournerGoods'

/** A stage: the level that opens it, and its two pools. */
export const ItemLegendJourner = component(
  { width: 608, height: 186 },
  <Card fill padding={[10, 16, 20, 18]} gap={4}>
    <Heading name="txt_level" sample={['英雄达到3级', 'Hero at level 3']} size={26} height={40} />
    <row justify="between">
      <ItemLegendJournerGoods name="item_pool_1" />
      <ItemLegendJournerGoods name="item_pool_2" />
    </row>
  </Card>,
)
