import { component } from '#views'
import { ItemContainer } from '../basic_component/ItemContainer'
import { MODE_HEIGHT } from '../theme/modes'
import { ButtonHomePvp } from './ButtonHomePvp'

/** The battle buttons: versus under the right thumb, and beside it those that features bring. */
export const ItemHomeModes = component(
  { width: 640, height: MODE_HEIGHT, passThrough: true },
  <row live fill justify="center" gap={16}>
    <ItemContainer name="place_modes" width={0} height={MODE_HEIGHT} hidden />
    <ButtonHomePvp name="pvpModerl" />
  </row>,
)
