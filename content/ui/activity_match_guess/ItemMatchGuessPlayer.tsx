import { component } from '#views'
import { Contender, outcomesAndUnknown, UnknownContender, WinnersCrown, whenKnown } from '../theme/contenders'
import { ButtonMatchGuessSupport } from './ButtonMatchGuessSupport'

export const ItemMatchGuessPlayer = component(
  { width: 230, height: 242, controllers: { success: outcomesAndUnknown } },
  <>
    <Contender width={230} left={0} top={0} show={whenKnown} on={{ success: { lost: { alpha: 0.45 } } }} />
    <UnknownContender size={110} center="x" top={30} />
    <WinnersCrown left={8} top={0} />
    <ButtonMatchGuessSupport name="btn_support" center="x" bottom={0} />
  </>,
)
