import { component } from '#views'
import { ItemGender } from '../basic_component/ItemGender'
import { Card } from '../theme/Panel'
import { Body } from '../theme/texts'

/** Who has borrowed the player's hero. */
export const ItemUnionBorrowLog = component(
  { width: 540, height: 88 },
  <Card fill row padding={[6, 16, 14, 16]}>
    <ItemGender name="item_gender" />
    <Body
      name="txt_info"
      sample="Ann borrowed your Ninja. You get gold x500"
      size={21}
      grow={1}
      height={62}
    />
  </Card>,
)
