import { button } from '#views'
import { checkBox } from '../../art/frames'
import { mark } from '../../art/marks'
import { theme } from '../../theme'
import { Body } from '../theme/texts'

/** Check box with its label; on dark ground: `pages={{ ground: 'dark' }}`. */
export const CheckBoxCommon = button(
  {
    width: 190,
    height: theme.touch.least,
    mode: 'check',
    controllers: { ground: ['paper', 'dark'] },
    sample: { title: ['跳过动画', 'Skip'], pages: { button: 'on' } },
  },
  <row gap={10}>
    <stack>
      <image src={checkBox()} on={{ button: { on: { src: checkBox(true) } } }} />
      <image src={mark('check', 40)} show={{ button: 'on' }} />
    </stack>
    <Body name="title" size={24} grow={1} on={{ ground: { dark: { color: theme.colours.white } } }} />
  </row>,
)
