import { ItemPartnerDrop } from '../basic_component/ItemPartnerDrop'
import { rewardCell } from '../basic_component/ItemRewardCell'
import { ProgressCommon } from '../basic_component/ProgressCommon'

/** A prize that may come with a partner. Its bar fills on the way from the prize before. */
export const ItemPartnerStep = rewardCell(
  <>
    <ProgressCommon
      name="progress"
      left={-4}
      right={-4}
      bottom={0}
      height={26}
      touchable={false}
      sample={{ title: '3000' }}
    />
    <ItemPartnerDrop name="item_partner" right={-14} top={-8} width={46} height={46} />
  </>,
)
