import { component } from '#views'
import { capsule } from '../../art/frames'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { Caption, Count } from '../theme/texts'

/** A hero that is stronger for some hours. */
export const ItemCoopBuff = component(
  { width: 200, height: 64 },
  <row fill gap={6} padding={[0, 10, 0, 10]}>
    <image fill src={capsule()} />
    <loader name="loader_icon" width={36} height={36} sample={icon('flexed-biceps', 36)} />
    <column grow={1}>
      <Caption name="txt_name" sample="hero_name_101" size={20} align={undefined} height={28} />
      <Count
        name="txt_info"
        sample="coop_event_buff_attack"
        size={18}
        color={theme.tints.green[0]}
        align={undefined}
        height={24}
      />
    </column>
  </row>,
)
