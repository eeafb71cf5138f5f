import { button } from '#views'
import { card } from '../../art/frames'
import { mark } from '../../art/marks'
import { theme } from '../../theme'
import { Body } from '../theme/texts'

/** One possible answer. */
export const ItemGuardOption = button(
  {
    width: 500,
    height: 72,
    mode: 'radio',
    controllers: { button: ['off', 'chosen'] },
    sample: { txt_option: ['三个', 'Three'] },
  },
  <>
    <image fill src={card()} on={{ button: { chosen: { src: card('lit') } } }} />
    <Body
      name="txt_option"
      size={26}
      left={24}
      right={64}
      top={0}
      bottom={4}
      on={{ button: { chosen: { color: theme.tints.blue[2] } } }}
    />
    <image src={mark('check', 36, theme.tints.green[0])} right={20} center="y" show={{ button: 'chosen' }} />
  </>,
)
