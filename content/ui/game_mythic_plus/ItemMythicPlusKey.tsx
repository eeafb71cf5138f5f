import { component } from '#views'
import { icon } from '../../art/icons'
import { Caption, Note } from '../theme/texts'

/** A key with its level and name, on paper. */
export const ItemMythicPlusKey = component(
  { width: 104, height: 150 },
  <>
    <loader name="loader_key" center="x" top={0} width={92} height={92} sample={icon('old-key', 92)} />
    <Caption name="txt_level" sample={['5级', 'Level 5']} size={22} left={0} right={0} top={72} height={30} />
    <Note
      name="txt_name"
      sample="mythic_key_1"
      size={18}
      align="center"
      valign={undefined}
      left={0}
      right={0}
      top={102}
      height={48}
    />
  </>,
)
