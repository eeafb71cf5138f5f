import { component } from '#views'
import { ButtonSecond } from '../basic_component/ButtonSecond'

/** For developers: opens the panel of tests. */
export const ItemHomeTests = component(
  { width: 110, height: 64 },
  <ButtonSecond name="btn_tests" title={['测试', 'Tests']} fill />,
)
