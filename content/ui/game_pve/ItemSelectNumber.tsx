import { component } from '#views'
import { capsule } from '../../art/frames'
import { ButtonAdd } from '../basic_component/ButtonAdd'
import { ButtonReduce } from '../basic_component/ButtonReduce'
import { Caption, Quiet } from '../theme/texts'

/** Number picker between a minimum and a maximum. */
export const ItemSelectNumber = component(
  { width: 300, height: 62 },
  <>
    <image fill src={capsule()} margin={[5, 20, 5, 20]} />
    <row justify="between">
      <ButtonReduce name="btn_reduce" />
      <Caption name="text_value" sample="6" align="right" width={72} height={44} />
      <Quiet text={['/', '/']} align="center" width={24} height={44} />
      <Quiet name="text_max" sample="20" width={72} height={44} />
      <ButtonAdd name="btn_add" />
    </row>
  </>,
)
