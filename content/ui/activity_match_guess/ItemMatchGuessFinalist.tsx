import { component } from '#views'
import { Contender, outcomes, WinnersCrown } from '../theme/contenders'
import { ButtonMatchGuessSupport } from './ButtonMatchGuessSupport'

export const ItemMatchGuessFinalist = component(
  { width: 232, height: 338, controllers: { success: outcomes } },
  <>
    <Contender large width={232} left={0} top={0} on={{ success: { lost: { alpha: 0.45 } } }} />
    <WinnersCrown left={26} top={68} />
    <ButtonMatchGuessSupport name="btn_support" center="x" bottom={0} />
  </>,
)
