import { component } from '#views'
import { glass } from '../../art/hud'
import { icon } from '../../art/icons'
import { Count } from '../theme/texts'

/** What a side has dealt in the last second. */
export const ItemDamageSecond = component(
  { width: 96, height: 30 },
  <>
    <image fill src={glass()} />
    <image src={icon('crossed-swords', 48)} left={4} top={4} width={22} height={22} />
    <Count name="txt_num" sample="12,840" size={20} align="center" left={25} right={4} top={0} bottom={0} />
  </>,
)
