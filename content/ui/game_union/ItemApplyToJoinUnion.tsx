import { component } from '#views'
import { ItemGender } from '../basic_component/ItemGender'
import { ItemHead } from '../basic_component/ItemHead'
import { ItemLv } from '../basic_component/ItemLv'
import { Figure, YesOrNo } from '../theme/guild'
import { Card } from '../theme/Panel'
import { Body } from '../theme/texts'

/** An applicant. */
export const ItemApplyToJoinUnion = component(
  { width: 540, height: 120 },
  <Card fill row gap={12} padding={[8, 14, 16, 16]}>
    <ItemHead name="item_head" />
    <column grow={1} gap={4}>
      <row live gap={4} height={34}>
        <Body name="txt_name" sample="小火龙勇士" size={24} />
        <ItemGender name="item_gender" />
      </row>
      <row gap={10}>
        <ItemLv name="itemLv" />
        <Figure picture="trophy" name="txt_score" sample="2400" />
      </row>
    </column>
    <YesOrNo />
  </Card>,
)
