import { button } from '#views'
import { icon } from '../../art/icons'
import { ViewTipRedPoint } from '../basic_component/ViewTipRedPoint'
import { COUNTER, HomeCounter } from '../theme/homeCounters'
import { Caption } from '../theme/texts'

/** The gold league, and what it counts down to. */
export const ButtonHomeGoldLeague = button(
  { ...COUNTER, controllers: { enough_cup: ['locked', 'open'] } },
  <>
    <HomeCounter
      picture={
        <image
          src={icon('1st-place-medal', 46)}
          on={{ enough_cup: { locked: { src: icon('locked', 46) } } }}
        />
      }
    >
      <Caption text="goldLeague_name" size={20} height={26} />
      <Caption name="txt_info" sample="6d 23h" size={18} height={26} />
    </HomeCounter>
    <ViewTipRedPoint name="redpoint" left={30} top={-8} />
  </>,
)
