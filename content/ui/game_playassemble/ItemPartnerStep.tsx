import { ItemPartnerDrop } from '../basic_component/ItemPartnerDrop'
import { rewardCell } from '../basic_component/ItemRewardCell'

/** A prize that may come with a partner. */
export const ItemPartnerStep = rewardCell(
  <ItemPartnerDrop name="item_partner" right={-14} top={-8} width={46} height={46} />,
)
