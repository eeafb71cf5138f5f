import { component } from '#views'
import { icon } from '../../art/icons'
import { Card } from '../theme/Panel'
import { ItemMatchGuessPlayer } from './ItemMatchGuessPlayer'
import { ProgressMatchGuessHot } from './ProgressMatchGuessHot'

/** Two who meet. */
export const ItemMatchGuess = component(
  { width: 608, height: 320 },
  <Card fill gap={6} padding={[14, 24, 22, 24]}>
    <row justify="between">
      <ItemMatchGuessPlayer name="item_player_left" />
      <image src={icon('crossed-swords', 72)} />
      <ItemMatchGuessPlayer name="item_player_right" />
    </row>
    <ProgressMatchGuessHot name="progressbar_hot" />
  </Card>,
)
