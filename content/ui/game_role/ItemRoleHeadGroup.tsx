import { component } from '#views'
import { theme } from '../../theme'
import { Caption } from '../theme/texts'

/** Above the looks that are owned, or not owned. */
export const ItemRoleHeadGroup = component(
  { width: 608, height: 52 },
  <row fill padding={[0, 10, 0, 10]}>
    <Caption
      name="txt_title"
      sample="role_head_group_have"
      size={28}
      align={undefined}
      grow={1}
      height={44}
    />
    <Caption
      name="txt_add"
      sample="+3%"
      size={22}
      color={theme.tints.gold[0]}
      align="right"
      width={320}
      height={44}
    />
  </row>,
)
