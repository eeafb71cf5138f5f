/*
 * One line of a choice list, a radio button that marks the chosen entry with a pale ground, blue
 * words and a check mark.
 */
import { button } from '#views'
import { mark } from '../../art/marks'
import { theme } from '../../theme'
import { Body } from '../theme/texts'

/**
 * Names the pages of `button` itself, so looks here must use 'chosen', not 'on'. Equal side
 * margins of 34 keep the words centred.
 */
export const ItemDropDownChoice = button(
  {
    width: 184,
    height: theme.touch.least,
    mode: 'radio',
    controllers: { button: ['not chosen', 'chosen'] },
    sample: [{ title: ['全部', 'All'] }, { title: ['全部', 'All'], pages: { button: 'chosen' } }],
  },
  <>
    <graph fill color="#cfe0ff" radius={16} margin={[3, 0, 3, 0]} show={{ button: 'chosen' }} />
    <Body
      name="title"
      size={24}
      align="center"
      left={34}
      right={34}
      top={0}
      bottom={0}
      on={{ button: { chosen: { color: theme.tints.blue[2] } } }}
    />
    <image src={mark('check', 30, theme.tints.green[0])} right={6} center="y" show={{ button: 'chosen' }} />
  </>,
)
