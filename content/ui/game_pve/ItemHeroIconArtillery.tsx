import { component } from '#views'
import { glass } from '../../art/hud'
import { icon } from '../../art/icons'
import { Count } from '../theme/texts'
import { ProgressThin } from './ProgressThin'

/** Badge value: the artillery's level, and its experience below. */
export const ItemHeroIconArtillery = component(
  { width: 104, height: 46 },
  <>
    <image left={0} right={0} top={0} height={25} src={glass()} />
    <loader name="icon" left={2} top={3} width={19} height={19} sample={icon('bomb', 32)} />
    <Count
      name="text_lv"
      sample={['中士', 'Sergeant']}
      size={18}
      align="center"
      left={22}
      right={2}
      top={0}
      height={25}
    />
    <ProgressThin name="progress_skill" left={0} right={0} bottom={2} />
    <Count
      name="text_value"
      sample="20/50"
      size={18}
      align="center"
      left={0}
      right={0}
      bottom={-2}
      height={24}
    />
  </>,
)
