import { component } from '#views'
import { icon } from '../../art/icons'
import { ItemHead } from '../basic_component/ItemHead'
import { Caption } from '../theme/texts'

/** A featured streamer. */
export const ItemPlayerFrame = component(
  { width: 140, height: 128, controllers: { tag: ['none', 'popular', 'master'] } },
  <column fill align="center" gap={4} padding={[8, 0, 0, 0]}>
    <ItemHead name="item_head" />
    <Caption name="txt_name" sample="Silve..." size={20} width={136} height={30} />
    <image right={12} top={0} src={icon('fire', 36)} show={{ tag: 'popular' }} />
    <image right={12} top={0} src={icon('crown', 36)} show={{ tag: 'master' }} />
  </column>,
)
