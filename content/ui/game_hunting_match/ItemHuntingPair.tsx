import { component } from '#views'
import { card } from '../../art/frames'
import { icon } from '../../art/icons'
import { ItemHead } from '../basic_component/ItemHead'
import { RankPlace, rankPages } from '../theme/lists'
import { Card } from '../theme/Panel'
import { Body, Heading } from '../theme/texts'

/** Two partners in the hunt's ranking. */
export const ItemHuntingPair = component(
  { width: 540, height: 108, controllers: { rank: rankPages, self: ['other', 'me'] } },
  <Card row fill gap={4} padding={[6, 18, 12, 8]} looks={{ self: { me: { src: card('lit') } } }}>
    <RankPlace />
    <ItemHead name="item_head0" scale={0.85} />
    <ItemHead name="item_head1" scale={0.85} />
    <column live grow={1} justify="center" height={70}>
      <Body name="txt_name0" sample="小火龙勇士" size={20} height={30} />
      <Body name="txt_name1" sample="守城人" size={20} height={30} />
    </column>
    <row live width={110} gap={4} justify="end">
      <image src={icon('glowing-star', 32)} />
      <Heading name="txt_score" sample="5200" size={26} />
    </row>
  </Card>,
)
