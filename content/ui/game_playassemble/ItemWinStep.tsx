import { rewardCell } from '../basic_component/ItemRewardCell'
import { ProgressCommon } from '../basic_component/ProgressCommon'

/** A prize for wins. The strips of all steps make one line, which fills from win to win. */
export const ItemWinStep = rewardCell(
  <ProgressCommon
    name="strip"
    left={-3}
    right={-3}
    top={85}
    height={11}
    touchable={false}
    pages={{ tint: 'gold' }}
    sample={{ title: '' }}
  />,
)
