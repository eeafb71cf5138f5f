import { component } from '#views'
import { card } from '../../art/frames'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { Amount } from '../theme/Amount'
import { Card } from '../theme/Panel'
import { Heading } from '../theme/texts'
import { ItemRewardPiece } from './ItemRewardPiece'

/** One floor: the price of a position, and its prizes. Code makes it higher for more than one line. */
export const ItemRewardList = component(
  { width: 548, height: 204, controllers: { current: ['other floor', 'own floor'] } },
  <Card fill gap={0} padding={[10, 16, 20, 16]} looks={{ current: { 'own floor': { src: card('lit') } } }}>
    <row height={46}>
      <Heading name="txt_floor_num" sample={['第3层及以上', 'Floor 3 and up']} grow={1} height={44} />
      <Amount
        width={110}
        icon="loader_icon"
        picture={icon('coin', 36)}
        text="txt_icon_num"
        sample="x2"
        color={theme.colours.ink}
      />
    </row>
    <list
      name="item_list"
      of={ItemRewardPiece}
      layout="grid"
      gap={[0, 6]}
      scroll={false}
      selection="none"
      grow={1}
      sample={5}
    />
  </Card>,
)
