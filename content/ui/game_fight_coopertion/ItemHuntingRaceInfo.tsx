import { component } from '#views'
import { theme } from '../../theme'
import { battleBars, battleField } from '../theme/battle'
import { Tally } from '../theme/Tally'

/** The block of a hunt: the lives that the partners share, and their points. */
export const ItemHuntingRaceInfo = component(
  { ...theme.stage, passThrough: true },
  <stack {...battleField} touchable={false}>
    <row center="x" top={battleBars.top + 8} gap={12}>
      <Tally name="text_lives" drawing="red-heart" />
      <Tally name="text_score" drawing="glowing-star" />
    </row>
  </stack>,
)
