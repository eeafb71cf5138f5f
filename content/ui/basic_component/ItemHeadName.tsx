import { component } from '#views'
import { Body } from '../theme/texts'
import { ItemGender } from './ItemGender'
import { ItemHead } from './ItemHead'

/** A player: head, gender and name. */
export const ItemHeadName = component(
  { width: 150, height: 122 },
  <column align="center" gap={4}>
    <ItemHead name="itemHead" />
    <row live justify="center" gap={4} alignSelf="stretch" height={32}>
      <ItemGender name="itemGender" />
      <Body name="txt_name" sample="小火龙勇士" size={20} />
    </row>
  </column>,
)
