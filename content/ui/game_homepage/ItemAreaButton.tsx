import { component } from '#views'
import { ButtonArea } from '../basic_component/ButtonArea'

/** List row with one entrance; only the button itself takes taps. */
export const ItemAreaButton = component(
  { width: 96, height: 102, passThrough: true },
  <ButtonArea name="btn" top={-3} sample={{ title: ['签到', 'Sign-in'] }} />,
)
