import { component } from '#views'
import { card } from '../../art/frames'
import { ItemPartnerDrop } from '../basic_component/ItemPartnerDrop'
import { ItemRewardCell } from '../basic_component/ItemRewardCell'
import { Heading } from '../theme/texts'

/** The prize of a round, above the board. */
export const ItemTreasureHuntRound = component(
  { width: 150, height: 140, controllers: { look: ['other round', 'this round', 'empty'] } },
  <column fill align="center" show={{ look: ['other round', 'this round'] }} padding={[4, 0, 0, 0]}>
    <image fill src={card()} on={{ look: { 'this round': { src: card('lit') } } }} />
    <Heading
      name="txt_round"
      sample={['第12层', 'Floor 12']}
      size={21}
      align="center"
      width={130}
      height={28}
    />
    <ItemRewardCell name="item_prize" sample={{ txt_info: '' }} margin={[0, 0, -26, 0]} />
    <ItemPartnerDrop name="item_partner" right={-2} top={34} width={44} height={44} />
  </column>,
)
