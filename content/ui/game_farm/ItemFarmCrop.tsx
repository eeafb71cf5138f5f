import { component } from '#views'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ItemGridRender } from '../game_items/ItemGridRender'
import { Card } from '../theme/Panel'
import { Heading, Note } from '../theme/texts'

/** A crop that can be planted. */
export const ItemFarmCrop = component(
  { width: 540, height: 140 },
  <Card fill row padding={[12, 16, 18, 16]}>
    <ItemGridRender name="item_seed" />
    <column grow={1} gap={2} justify="center">
      <Heading name="txt_name" sample="item_name_610014" />
      <Note
        name="txt_output"
        size={20}
        height={56}
        sample={['每6小时产出钻石 x3，最多存4次', 'Every 6h: Diamonds x3, stores 4']}
      />
    </column>
    <ButtonMain name="btn_plant" title={['种植', 'Plant']} width={130} />
  </Card>,
)
