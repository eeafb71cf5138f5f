import { component } from '#views'
import { ItemHead } from '../basic_component/ItemHead'
import { Caption } from '../theme/texts'

/** The player's own head and name. */
export const ItemHomeUserInfo = component(
  { width: 288, height: 96 },
  <>
    <ItemHead name="itemHead" left={0} top={4} width={88} height={92} />
    <Caption
      name="txt_name"
      sample={['小火龙勇士', 'DragonKnight']}
      align={undefined}
      left={100}
      right={0}
      top={6}
      height={42}
    />
  </>,
)
