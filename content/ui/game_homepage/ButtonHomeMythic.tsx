import { button } from '#views'
import { icon } from '../../art/icons'
import { ViewTipRedPoint } from '../basic_component/ViewTipRedPoint'
import { COUNTER, HomeCounter } from '../theme/homeCounters'
import { Caption, Count } from '../theme/texts'

/** Mythic plus: the player's key with its level, and their stamina. */
export const ButtonHomeMythic = button(
  COUNTER,
  <>
    <HomeCounter picture={<loader name="loader_key" width={46} height={46} sample={icon('old-key', 50)} />}>
      <Caption text="mythic_name" size={20} height={26} />
      <Caption name="txt_power" sample="100/100" size={18} height={26} />
    </HomeCounter>
    <Count
      name="txt_level"
      sample="5"
      size={20}
      align={undefined}
      left={6}
      bottom={0}
      width={36}
      height={26}
    />
    <ViewTipRedPoint name="redpoint" left={30} top={-8} />
  </>,
)
