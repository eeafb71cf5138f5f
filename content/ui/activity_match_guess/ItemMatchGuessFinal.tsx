import { component } from '#views'
import { icon } from '../../art/icons'
import { Card } from '../theme/Panel'
import { Sun } from '../theme/starPrize'
import { Body } from '../theme/texts'
import { ItemMatchGuessFinalist } from './ItemMatchGuessFinalist'
import { ProgressMatchGuessHot } from './ProgressMatchGuessHot'

/** The last two, larger than all who met before, and the day of their match. */
export const ItemMatchGuessFinal = component(
  { width: 608, height: 476 },
  <Card fill live look="warm" justify="center" gap={8} padding={[14, 20, 24, 20]}>
    <row justify="between">
      <Sun center width={440} height={440} />
      <ItemMatchGuessFinalist name="item_player_left" />
      <image src={icon('trophy', 96)} />
      <ItemMatchGuessFinalist name="item_player_right" />
    </row>
    <ProgressMatchGuessHot name="progressbar_hot" alignSelf="center" />
    <Body name="txt_date" sample="2026/12/26" align="center" height={34} />
  </Card>,
)
