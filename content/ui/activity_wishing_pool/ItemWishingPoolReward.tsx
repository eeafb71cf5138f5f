import { component } from '#views'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { Amount } from '../theme/Amount'
import { DropList } from '../theme/lists'
import { Card } from '../theme/Panel'
import { Heading, Note } from '../theme/texts'

/** One round: the price of a wish, and its prizes. */
export const ItemWishingPoolReward = component(
  { width: 532, height: 270 },
  <Card fill gap={6} padding={[12, 14, 18, 14]}>
    <row>
      <Heading name="txt_title" sample="wish_pool_tier_3" grow={1} height={40} />
      <Amount
        width={96}
        icon="loader_cost"
        picture={icon('wishing-coin', 36)}
        text="txt_cost"
        sample="x5"
        color={theme.colours.ink}
      />
      <Note name="txt_num" sample={['心愿 x3', 'Your wish x3']} align="right" width={170} height={40} />
    </row>
    <DropList name="list_prize" layout="grid" scroll={false} height={192} />
  </Card>,
)
