import { component } from '#views'
import { Contender, outcomesAndUnknown, UnknownContender, WinnersCrown, whenKnown } from '../theme/contenders'
import { ButtonMatchGuessSupport } from './ButtonMatchGuessSupport'

export const ItemMatchGuessFinalist = component(
  { width: 232, height: 338, controllers: { success: outcomesAndUnknown } },
  <>
    <Contender
      large
      width={232}
      left={0}
      top={0}
      show={whenKnown}
      on={{ success: { lost: { alpha: 0.45 } } }}
    />
    <UnknownContender size={160} center="x" top={70} />
    <WinnersCrown left={20} top={68} />
    <ButtonMatchGuessSupport name="btn_support" center="x" bottom={0} />
  </>,
)
