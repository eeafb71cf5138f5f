import { button } from '#views'
import { mark } from '../../art/marks'
import { Figure } from '../theme/guild'
import { Card } from '../theme/Panel'
import { Tag } from '../theme/people'
import { Heading } from '../theme/texts'
import { ItemUnionFlagLv } from './ItemUnionFlagLv'

/** A guild in a list. */
export const ItemCheckUnion = button(
  { width: 540, height: 124, press: 0.98, controllers: { state: ['usual', 'applied'] } },
  <Card fill row gap={18} padding={[10, 20, 18, 16]}>
    <ItemUnionFlagLv name="item_loder_union" />
    <column grow={1} gap={6}>
      <Heading name="txt_name" sample="Night Watch" height={38} />
      <row>
        <Figure picture="busts-in-silhouette" name="txt_people" sample="20/24" width={150} />
        <Figure picture="trophy" name="txt_score" sample="1500" />
      </row>
    </column>
    <Tag tint="gold" text={['已申请', 'Applied']} right={16} top={14} show={{ state: 'applied' }} />
    <image src={mark('right', 36)} />
  </Card>,
)
