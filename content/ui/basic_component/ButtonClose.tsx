import { button } from '#views'
import { mark } from '../../art/marks'
import { ButtonFace } from '../theme/buttons'
import { pressed } from '../theme/pages'

/** Cross at the top right corner of a panel. */
export const ButtonClose = button(
  { width: 68, height: 70 },
  <>
    <ButtonFace tint="red" />
    <image center="x" top={9} src={mark('cross', 46)} on={pressed} />
  </>,
)
