import { component } from '#views'
import { Quiet } from '../theme/texts'
import { ItemRuneStoneSlot } from './ItemRuneStoneSlot'

/** The five slots of one part. */
export const ItemRuneStonePart = component(
  { width: 288, height: 88 },
  <column fill>
    <Quiet name="txt_name" sample="Cloud" size={20} height={28} margin={[0, 0, 0, 6]} />
    <list
      name="list_slot"
      of={ItemRuneStoneSlot}
      layout="row"
      gap={2}
      scroll={false}
      selection="none"
      height={60}
      sample={5}
    />
  </column>,
)
