import { component } from '#views'
import { ItemHead } from '../basic_component/ItemHead'
import { RelationMark, relations } from '../theme/people'
import { Body, Note } from '../theme/texts'

/** One half of a pair. */
export const ItemRoleLoader = component(
  {
    width: 200,
    height: 184,
    controllers: { apprentice: relations },
    sample: { pages: { apprentice: 'master' } },
  },
  <column fill align="center" padding={[6, 0, 0, 0]}>
    <ItemHead name="item_head" />
    <stack margin={[4, 0, 0, 0]}>
      <RelationMark />
    </stack>
    <Body name="txt_name" sample="小火龙勇士" size={23} align="center" width={200} height={32} />
    <Note name="txt_online" sample="UI_describe_164" size={18} align="center" width={200} height={24} />
  </column>,
)
