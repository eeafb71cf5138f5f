import { component } from '#views'
import { CheckBoxCommon } from '../basic_component/CheckBoxCommon'

/** For developers: plays ladder matches by itself. */
export const ItemHomeAutoFight = component(
  { width: 200, height: 64 },
  <CheckBoxCommon name="btn_autoFight" title={['自动对战', 'Auto fight']} pages={{ ground: 'dark' }} fill />,
)
