import { button } from '#views'
import { button as face } from '../../art/frames'
import { icon } from '../../art/icons'
import { Caption } from '../theme/texts'

/** Lists the fashions of one position, or of all. */
export const ItemClosetChoose = button(
  { width: 82, height: 68, mode: 'radio', controllers: { fashion_type: ['position', 'all'] } },
  <>
    <image fill src={face('navy')} on={{ button: { on: { src: face('blue') } } }} />
    <loader name="icon" center="x" top={7} width={46} height={46} sample={icon('glasses')} />
    <Caption
      text={['全部', 'All']}
      size={24}
      left={4}
      right={4}
      top={0}
      bottom={9}
      show={{ fashion_type: 'all' }}
    />
  </>,
)
