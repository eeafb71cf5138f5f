import { button } from '#views'
import { icon } from '../../art/icons'
import { ButtonFace } from '../theme/buttons'

/** The tab of a key; where teams are set, it tells of its team. */
export const ButtonMythicKey = button(
  { width: 96, height: 84, mode: 'radio', controllers: { team: ['plain', 'hero missing', 'locked'] } },
  <>
    <ButtonFace tint="navy" on={{}} />
    <ButtonFace tint="blue" on={{}} show={{ button: 'on' }} />
    <loader name="icon" center="x" top={6} width={64} height={64} sample={icon('old-key', 64)} />
    <image src={icon('locked', 32)} right={-2} bottom={2} show={{ team: 'locked' }} />
    <image src={icon('red-exclamation-mark', 32)} right={0} top={4} show={{ team: 'hero missing' }} />
  </>,
)
