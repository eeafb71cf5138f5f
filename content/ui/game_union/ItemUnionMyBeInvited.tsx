import { component } from '#views'
import { ItemGender } from '../basic_component/ItemGender'
import { YesOrNo } from '../theme/guild'
import { Card } from '../theme/Panel'
import { Body, Note } from '../theme/texts'
import { ItemUnionFlagLv } from './ItemUnionFlagLv'

/** An invitation. */
export const ItemUnionMyBeInvited = component(
  { width: 540, height: 136 },
  <Card fill row gap={10} padding={[10, 14, 18, 14]}>
    <ItemUnionFlagLv name="item_loder_union" />
    <column grow={1} gap={2}>
      <Body name="txt_info" sample="Ann invites you to the guild Night Watch" size={21} height={72} />
      <row gap={6}>
        <ItemGender name="item_gender" />
        <Note name="txt_serial_number" sample="No. 1001" size={19} grow={1} height={28} />
      </row>
    </column>
    <YesOrNo />
  </Card>,
)
