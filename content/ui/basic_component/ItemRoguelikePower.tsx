import { component } from '#views'
import { capsule } from '../../art/frames'
import { icon } from '../../art/icons'
import { Caption, Quiet } from '../theme/texts'
import { ButtonAdd } from './ButtonAdd'

/** Stamina owned and maximum, with the time to the next point; a tap buys stamina. */
export const ItemRoguelikePower = component(
  { width: 230, height: 84 },
  <>
    <image left={0} right={16} top={4} height={50} src={capsule()} />
    <loader name="loader_icon" left={8} top={8} width={42} height={42} sample={icon('high-voltage', 42)} />
    <Caption name="txt_power" sample="80/100" size={24} left={50} right={66} top={8} height={40} />
    <ButtonAdd name="btn_add" right={0} top={0} />
    <Quiet
      name="txt_time"
      sample="05:12"
      size={18}
      align="center"
      left={20}
      right={50}
      bottom={0}
      height={26}
    />
  </>,
)
