import { button } from '#views'
import { button as face } from '../../art/frames'
import { theme } from '../../theme'
import { Body } from '../theme/texts'

/** One choice of a drop-down. */
export const ItemDropDownChoice = button(
  {
    width: 184,
    height: theme.touch.least,
    mode: 'radio',
    controllers: { button: ['not chosen', 'chosen'] },
    sample: [{ title: '全部' }, { title: '全部', pages: { button: 'chosen' } }],
  },
  <>
    <image fill src={face('blue')} show={{ button: 'chosen' }} />
    <Body
      name="title"
      size={24}
      align="center"
      left={8}
      right={8}
      top={0}
      bottom={6}
      on={{ button: { chosen: { color: theme.colours.white } } }}
    />
  </>,
)
