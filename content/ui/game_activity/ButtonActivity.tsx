import { button } from '#views'
import { button as face } from '../../art/frames'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { ViewTipRedPoint } from '../basic_component/ViewTipRedPoint'
import { NewMark } from '../theme/newMark'
import { Caption } from '../theme/texts'

export const TILE = { width: 98, height: 128 }

/** One event in the hub's strip. */
export const ButtonActivity = button(
  {
    ...TILE,
    mode: 'radio',
    controllers: { button: ['not chosen', 'chosen'], state_new: ['no badge', 'new badge'] },
    sample: [{ pages: { button: 'chosen' } }, { pages: { state_new: 'new badge' } }],
  },
  <>
    <image fill src={face('navy')} on={{ button: { chosen: { src: face('gold') } } }} />
    <loader name="loader_icon" center="x" top={8} width={62} height={62} sample={icon('wrapped-gift', 64)} />
    <Caption
      name="title"
      sample={['每日特惠', 'Daily deals']}
      size={theme.text.least}
      lineGap={-2}
      left={7}
      right={7}
      top={70}
      bottom={10}
    />
    <ViewTipRedPoint name="redpoint" right={1} top={-6} />
    <NewMark name="mark_new" right={-3} top={-8} show={{ state_new: 'new badge' }} />
  </>,
)
