import { button } from '#views'
import { roundButton } from '../../art/frames'
import { icon } from '../../art/icons'
import { ViewTipRedPoint } from '../basic_component/ViewTipRedPoint'

/** Opens the settings menu. */
export const ButtonHomeSetting = button(
  { width: 58, height: 58, press: 0.92 },
  <>
    <image center src={roundButton('navy', 52)} />
    <image center src={icon('gear', 34)} margin={[0, 0, 5, 0]} />
    <ViewTipRedPoint name="redpoint" right={-6} top={-6} />
  </>,
)
