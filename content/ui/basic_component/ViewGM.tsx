import { component } from '#views'
import { ButtonMain } from './ButtonMain'

/** For developers: a button that wins the running battle at once. */
export const ViewGM = component(
  { width: 220, height: 76, passThrough: true },
  <ButtonMain name="btn_pass_pve" title={['过关', 'Win battle']} width={220} />,
)
