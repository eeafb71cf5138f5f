import { button } from '#views'
import { icon } from '../../art/icons'
import { ButtonFace } from '../theme/buttons'
import { Caption } from '../theme/texts'

/** The switch for double speed. */
export const ButtonFightSpeed = button(
  { width: 84, height: 60, mode: 'check', controllers: { isOpen: ['needs the lifetime card', 'available'] } },
  <>
    <ButtonFace tint="navy" on={{}} />
    <ButtonFace tint="gold" on={{}} show={{ button: 'on' }} />
    <Caption
      text={['x1', 'x1']}
      size={28}
      left={4}
      right={4}
      top={0}
      bottom={8}
      on={{ button: { on: { text: ['x2', 'x2'] } } }}
    />
    <image src={icon('locked', 28)} right={-6} top={-6} show={{ isOpen: 'needs the lifetime card' }} />
  </>,
)
