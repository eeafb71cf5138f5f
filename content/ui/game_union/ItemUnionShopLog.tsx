import { component } from '#views'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { ItemGender } from '../basic_component/ItemGender'
import { Quiet } from '../theme/texts'

/** Who has won a legend. */
export const ItemUnionShopLog = component(
  { width: 580, height: 36 },
  <row live fill gap={6}>
    <ItemGender name="item_gender" />
    <Quiet name="txt_info" sample="小火龙勇士 has won" />
    <loader name="loader_icon" width={34} height={34} sample={icon('ninja', 96)} />
    <Quiet name="txt_msg" sample="x1. Congratulations!" color={theme.tints.gold[0]} />
  </row>,
)
