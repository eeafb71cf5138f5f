/*
 * Combines two independent controllers on one button: `rune_state` greys the ball and shows the
 * lock, while `arrayIdx` picks the number in the corner. The red point is a child of its own.
 */
import { button } from '#views'
import { icon } from '../../art/icons'
import { numbered, pageLooks } from '../theme/pages'
import { Caption, Count } from '../theme/texts'
import { ViewTipRedPoint } from './ViewTipRedPoint'

/**
 * Page names after 'none', which therefore gets no look and keeps the base text. The index counts
 * from zero within this list: 'array 3' has index 2 and shows 3.
 */
const arrays = numbered('array', 40)

/** Opens the rune stones of one battle array; locked look until the function is open. */
export const ButtonRune = button(
  {
    width: 84,
    height: 92,
    controllers: { rune_state: ['locked', 'open'], arrayIdx: ['none', ...arrays] },
    sample: [{ pages: { rune_state: 'open', arrayIdx: 'array 3' } }, {}],
  },
  <>
    <image
      center="x"
      top={0}
      src={icon('crystal-ball', 68)}
      on={{ rune_state: { locked: { grayed: true } } }}
    />
    <Caption text={['符石', 'Runes']} size={20} left={-6} right={-6} bottom={0} height={28} />
    <image src={icon('locked', 34)} right={4} top={30} show={{ rune_state: 'locked' }} />
    <Count
      left={4}
      top={0}
      text={['', '']}
      on={pageLooks('arrayIdx', arrays, (_, index) => ({ text: [`${index + 1}`, `${index + 1}`] }))}
    />
    <ViewTipRedPoint name="redpoint" right={0} top={-6} />
  </>,
)
