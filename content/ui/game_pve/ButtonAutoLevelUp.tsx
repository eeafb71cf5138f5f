import { button } from '#views'
import { lowButton } from '../../art/frames'
import { Count } from '../theme/texts'

/** Switches the automatic level-up. It is selected, and grey, while that is off. */
export const ButtonAutoLevelUp = button(
  { width: 58, height: 58, mode: 'check' },
  <>
    <image
      left={0}
      right={0}
      center="y"
      height={44}
      src={lowButton('green')}
      on={{ button: { on: { src: lowButton('grey') } } }}
    />
    <Count text={['自动', 'Auto']} size={18} align="center" left={2} right={2} top={12} height={30} />
  </>,
)
