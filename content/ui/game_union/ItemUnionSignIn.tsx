import { component } from '#views'
import { ItemHead } from '../basic_component/ItemHead'
import { Caption, Quiet } from '../theme/texts'

/** A member who has signed in today. */
export const ItemUnionSignIn = component(
  { width: 144, height: 156 },
  <column fill align="center" padding={[6, 0, 0, 0]}>
    <ItemHead name="item_head" />
    <Caption name="txt_name" sample="小火龙勇士" size={20} width={140} height={32} />
    <Quiet name="txt_signin_num" sample="7 days in a row" size={18} align="center" width={140} height={24} />
  </column>,
)
