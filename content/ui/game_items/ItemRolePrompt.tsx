import { component } from '#views'
import { bubble, capsule } from '../../art/frames'
import { theme } from '../../theme'
import { Caption } from '../theme/texts'
import { ItemRolePromptInfo } from './ItemRolePromptInfo'

/** The whole damage bonus; a tap unfolds its sources. */
export const ItemRolePrompt = component(
  {
    width: 320,
    height: 52,
    controllers: { show: ['folded', 'unfolded'] },
    sample: { pages: { show: 'unfolded' } },
  },
  <row fill gap={8} padding={[0, 16, 0, 16]}>
    <image fill src={capsule()} />
    <Caption name="txt_title" text="role_head_hint_info_title" size={22} align={undefined} grow={1} />
    <Caption
      name="txt_attribute_value"
      sample="+120.4%"
      size={24}
      color={theme.tints.gold[0]}
      align="right"
      width={116}
    />
    <column left={0} top={56} width={320} padding={20} show={{ show: 'unfolded' }}>
      <image fill src={bubble('light')} />
      <list name="list_prompt" of={ItemRolePromptInfo} scroll={false} height={252} sample={7} />
    </column>
  </row>,
)
