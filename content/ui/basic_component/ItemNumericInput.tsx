import { component } from '#views'
import { capsule } from '../../art/frames'
import { Caption } from '../theme/texts'
import { ButtonAdd } from './ButtonAdd'
import { ButtonReduce } from './ButtonReduce'

/** Number stepper: minus and plus by one; held buttons repeat. */
export const ItemNumericInput = component(
  { width: 300, height: 58 },
  <>
    <image left={46} right={46} top={6} bottom={6} src={capsule()} />
    <Caption name="txt_plugs_title" sample="6/20" left={62} right={62} top={0} bottom={0} />
    <ButtonReduce name="btn_plugs_left" left={0} center="y" />
    <ButtonAdd name="btn_plugs_right" right={0} center="y" />
  </>,
)
