import { component } from '#views'
import { ItemGender } from '../basic_component/ItemGender'
import { ItemHead } from '../basic_component/ItemHead'
import { Caption } from '../theme/texts'

/** Name, gender, head and frame of a player. */
export const ItemSubloadingRoleInfo = component(
  { width: 300, height: 140 },
  <column align="center" justify="center" gap={8}>
    <ItemHead name="itemHead" />
    <row live justify="center" gap={6} alignSelf="stretch" height={40}>
      <ItemGender name="item_gender" />
      <Caption name="txt_name" sample="小火龙勇士" size={28} />
    </row>
  </column>,
)
