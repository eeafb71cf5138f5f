import { component } from '#views'
import { Contender, outcomes, WinnersCrown } from '../theme/contenders'
import { ButtonMatchGuessSupport } from './ButtonMatchGuessSupport'

export const ItemMatchGuessPlayer = component(
  { width: 230, height: 242, controllers: { success: outcomes } },
  <>
    <Contender width={230} left={0} top={0} on={{ success: { lost: { alpha: 0.45 } } }} />
    <WinnersCrown left={8} top={0} />
    <ButtonMatchGuessSupport name="btn_support" center="x" bottom={0} />
  </>,
)
