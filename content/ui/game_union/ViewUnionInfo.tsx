import { component } from '#views'
import { ButtonMain } from '../basic_component/ButtonMain'
import { Figure } from '../theme/guild'
import { Foot } from '../theme/Page'
import { Panel } from '../theme/Panel'
import { ItemUnionInfo } from './ItemUnionInfo'
import { ItemUnionMember } from './ItemUnionMember'

/** Any guild, and the way into it. */
export const ViewUnionInfo = component(
  { width: 590, height: 1020 },
  <Panel fill title={['公会信息', 'Guild']} gap={10}>
    <ItemUnionInfo name="item_info" />
    <list
      name="list_member"
      of={ItemUnionMember}
      grow={1}
      gap={8}
      align="center"
      selection="none"
      sample={4}
    />
    <Foot>
      <column grow={1} gap={2}>
        <Figure picture="door" name="txt_enter_type" sample="union_enter_type_examine" width={240} />
        <Figure picture="trophy" name="txt_score" sample="1500" />
      </column>
      <ButtonMain name="btn_apply" title={['加入', 'Join']} width={260} />
    </Foot>
  </Panel>,
)
