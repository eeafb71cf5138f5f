import { component } from '#views'
import { glass } from '../../art/hud'
import { icon } from '../../art/icons'
import { Count } from '../theme/texts'

/** What a side has dealt in the last second. */
export const ItemDamageSecond = component(
  { width: 124, height: 30 },
  <>
    <image fill src={glass()} />
    <image src={icon('crossed-swords', 48)} left={5} top={3} width={24} height={24} />
    <Count name="txt_num" sample="12840" size={20} align="center" left={28} right={6} top={0} bottom={0} />
  </>,
)
