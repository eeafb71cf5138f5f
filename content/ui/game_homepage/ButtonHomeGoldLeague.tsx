import { button } from '#views'
import { icon } from '../../art/icons'
import { ViewTipRedPoint } from '../basic_component/ViewTipRedPoint'
import { Caption } from '../theme/texts'

/** The gold league, and what it counts down to. */
export const ButtonHomeGoldLeague = button(
  { width: 190, height: 56, controllers: { enough_cup: ['locked', 'open'] } },
  <row fill gap={4} padding={[0, 4, 0, 4]}>
    <image src={icon('1st-place-medal', 42)} on={{ enough_cup: { locked: { src: icon('locked', 42) } } }} />
    <column grow={1}>
      <Caption text="goldLeague_name" size={20} height={26} />
      <Caption name="txt_info" sample="6d 23h" size={18} height={24} />
    </column>
    <ViewTipRedPoint name="redpoint" left={30} top={-8} />
  </row>,
)
