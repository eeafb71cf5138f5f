import { component } from '#views'
import { chestPicture } from '../../art/chests'
import { Caption } from '../theme/texts'

/** In the waiting line: the chests of one quality. */
export const ItemWaitingChests = component(
  { width: 36, height: 58 },
  <column fill align="center">
    <loader name="loader_icon" width={36} height={34} sample={chestPicture('silver')} />
    <Caption name="txt_num" sample="3" size={18} width={36} height={24} />
  </column>,
)
