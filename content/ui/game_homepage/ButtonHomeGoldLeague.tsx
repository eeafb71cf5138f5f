import { button } from '#views'
import { plate } from '../../art/frames'
import { icon } from '../../art/icons'
import { Caption } from '../theme/texts'

/** The gold league, and what it counts down to. */
export const ButtonHomeGoldLeague = button(
  { width: 220, height: 60, controllers: { enough_cup: ['locked', 'open'] } },
  <row fill gap={2} padding={[2, 8, 7, 6]}>
    <image fill src={plate('purple')} />
    <image src={icon('1st-place-medal', 42)} on={{ enough_cup: { locked: { src: icon('locked', 42) } } }} />
    <column grow={1}>
      <Caption text="goldLeague_name" size={20} height={26} />
      <Caption name="txt_info" sample="6d 23h" size={18} height={24} />
    </column>
  </row>,
)
