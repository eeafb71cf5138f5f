import { component } from '#views'
import { glass } from '../../art/hud'
import { icon } from '../../art/icons'
import { Count } from '../theme/texts'
import { ProgressThin } from './ProgressThin'

/** Above the card, where timed skills have their gauge too: the badge alone would hide the hero. */
const gauge = { left: 0, right: 0 }

/** Badge value: the artillery's level, and its experience. */
export const ItemHeroIconArtillery = component(
  { width: 104, height: 46 },
  <>
    <image left={0} right={0} bottom={0} height={25} src={glass()} />
    <loader name="icon" left={2} bottom={3} width={19} height={19} sample={icon('bomb', 32)} />
    <Count
      name="text_lv"
      sample={['中士', 'Sergeant']}
      size={18}
      align="center"
      left={22}
      right={2}
      bottom={0}
      height={25}
    />
    <ProgressThin {...gauge} top={-34} name="progress_skill" />
    <Count {...gauge} top={-38} height={24} name="text_value" sample="20/50" size={18} align="center" />
  </>,
)
