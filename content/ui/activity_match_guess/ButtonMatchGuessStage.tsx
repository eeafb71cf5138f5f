import { button } from '#views'
import { button as face } from '../../art/frames'
import { icon } from '../../art/icons'
import { Caption } from '../theme/texts'

/** One stage of the knockout. */
export const ButtonMatchGuessStage = button(
  {
    width: 146,
    height: 62,
    press: 0.95,
    controllers: { current: ['over', 'running', 'to come'], shown: ['no', 'yes'] },
  },
  <>
    <image
      fill
      src={face('navy')}
      on={{ shown: { yes: { src: face('blue') } }, current: { 'to come': { grayed: true } } }}
    />
    <Caption
      name="title"
      sample="match_guessing_text_state1"
      size={20}
      left={6}
      right={6}
      top={2}
      bottom={9}
    />
    <image right={-6} top={-12} src={icon('fire', 30)} show={{ current: 'running' }} />
  </>,
)
