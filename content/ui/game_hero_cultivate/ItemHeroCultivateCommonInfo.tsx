import { component } from '#views'
import { ButtonHelp } from '../basic_component/ButtonHelp'
import { ItemAttr } from '../basic_component/ItemAttr'
import { Heading } from '../theme/texts'

/** A page of the preview: attributes, and what one more level makes of them. */
export const ItemHeroCultivateCommonInfo = component(
  { width: 568, height: 256 },
  <column fill padding={[0, 8, 0, 8]}>
    <Heading name="txt_title" sample="UI_describe_41" height={46} />
    <list name="list_info" of={ItemAttr} gap={-6} stretch scroll={false} grow={1} sample={5} />
    <ButtonHelp name="btn_upgrade_info" right={0} top={-4} />
  </column>,
)
