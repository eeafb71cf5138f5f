import { component } from '#views'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { ItemAttr } from '../basic_component/ItemAttr'
import { Foot } from '../theme/Page'
import { Panel } from '../theme/Panel'
import { Note } from '../theme/texts'

/** The attributes of old runes. */
export const ViewAttrInfo = component(
  {},
  <Panel title={['旧符文', 'Old runes']} tint="purple">
    <list name="list_attr" of={ItemAttr} stretch scroll={false} height={176} sample={4} />
    <Note name="txt_runes_tips" text="rune_info_tips" align="center" height={56} />
    <Foot>
      <ButtonSecond name="btn_reset" title={['全部卸下', 'Remove all']} width={260} />
    </Foot>
  </Panel>,
)
