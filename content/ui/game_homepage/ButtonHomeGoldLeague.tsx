import { button } from '#views'
import { barGroove } from '../../art/frames'
import { icon } from '../../art/icons'
import { ViewTipRedPoint } from '../basic_component/ViewTipRedPoint'
import {
  COUNTER,
  CounterMark,
  CounterText,
  counterBar,
  counterCorner,
  raisedPicture,
} from '../theme/homeCounters'
import { Count } from '../theme/texts'

/** The gold league, and what it counts down to; while it is locked, the trophies that open it. */
export const ButtonHomeGoldLeague = button(
  {
    ...COUNTER,
    controllers: { enough_cup: ['locked', 'open'] },
    sample: [{ pages: { enough_cup: 'open' } }, {}],
  },
  <>
    <image
      {...raisedPicture}
      src={icon('1st-place-medal', 58)}
      on={{ enough_cup: { locked: { src: icon('locked', 58), move: [0, 16] } } }}
    />
    <image {...counterBar} src={barGroove()} />
    <row live {...counterBar} gap={2} justify="center" show={{ enough_cup: 'locked' }}>
      <image src={icon('trophy', 24)} />
      <Count name="txt_info" sample="2500" height={32} />
    </row>
    <CounterMark name="txt_desc" sample={['距截止', 'Closes in:']} show={{ enough_cup: 'open' }} />
    <CounterText name="txt_time" sample={['16小时46分', '16h 46m']} show={{ enough_cup: 'open' }} />
    <ViewTipRedPoint name="redpoint" {...counterCorner} />
  </>,
)
