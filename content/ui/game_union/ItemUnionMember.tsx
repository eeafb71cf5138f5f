import { component } from '#views'
import { icon } from '../../art/icons'
import { ItemGender } from '../basic_component/ItemGender'
import { ItemHead } from '../basic_component/ItemHead'
import { ItemLv } from '../basic_component/ItemLv'
import { Figure } from '../theme/guild'
import { Card } from '../theme/Panel'
import { Tag } from '../theme/people'
import { Body, Note } from '../theme/texts'

export const ItemUnionMember = component(
  { width: 540, height: 120, controllers: { online: ['away', 'online'] } },
  <Card fill row gap={10} padding={[8, 16, 16, 8]}>
    <graph name="click" fill />
    <Note name="txt_num" sample="12" align="center" width={30} height={32} touchable={false} />
    <ItemHead name="item_head" />
    <column grow={1} touchable={false}>
      <row live gap={4} height={34}>
        <Body name="txt_name" sample="小火龙勇士" size={23} />
        <ItemGender name="item_gender" />
      </row>
      <row live gap={4} height={32}>
        <ItemLv name="itemLv" />
        <loader name="loader_job" width={26} height={26} sample={icon('crown', 48)} />
        <Note name="txt_job" sample="sociaty_job_20" size={19} />
      </row>
      <Note name="txt_contribution" sample="Season medals: 120" size={19} height={26} />
    </column>
    <column gap={6} width={112} touchable={false}>
      <Figure picture="trophy" name="txt_cup_of_number" sample="2400" width={112} />
      <stack height={34}>
        <Tag tint="green" text={['在线', 'Online']} width={104} show={{ online: 'online' }} />
        <Note
          name="txt_offline_time"
          sample="3h ago"
          size={19}
          align="center"
          width={112}
          height={30}
          show={{ online: 'away' }}
        />
      </stack>
    </column>
  </Card>,
)
