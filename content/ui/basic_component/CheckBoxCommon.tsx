import { button } from '#views'
import { checkBox } from '../../art/frames'
import { mark } from '../../art/marks'
import { theme } from '../../theme'
import { Body } from '../theme/texts'

/** Alone on its line, a box and its words stand in the middle together, however short the words are. */
export const labelledBox = (place: 'start' | 'middle') => {
  const isAlone = place === 'middle'
  return button(
    {
      width: 190,
      height: theme.touch.least,
      mode: 'check',
      controllers: { ground: ['paper', 'dark'] },
      sample: { title: ['跳过动画', 'Skip'], pages: { button: 'on' } },
    },
    <row fill live={isAlone} justify={isAlone ? 'center' : 'start'} gap={10}>
      <stack>
        <image src={checkBox()} on={{ button: { on: { src: checkBox(true) } } }} />
        <image src={mark('check', 40)} show={{ button: 'on' }} />
      </stack>
      <Body
        name="title"
        size={24}
        grow={isAlone ? undefined : 1}
        on={{ ground: { dark: { color: theme.colours.white } } }}
      />
    </row>,
  )
}

/** Check box with its label; on dark ground: `pages={{ ground: 'dark' }}`. */
export const CheckBoxCommon = labelledBox('start')
