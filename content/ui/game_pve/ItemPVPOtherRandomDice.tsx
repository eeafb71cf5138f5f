import { button } from '#views'
import { lowButton } from '../../art/frames'
import { Count } from '../theme/texts'

/** What the other player's next hero costs. It is dark, since only offline a tap summons for them. */
export const ItemPVPOtherRandomDice = button(
  { width: 58, height: 58, sound: false },
  <>
    <image left={0} right={0} top={12} bottom={12} src={lowButton('navy')} />
    <Count name="sp" sample="120" size={19} align="center" left={3} right={3} top={0} bottom={4} />
  </>,
)
