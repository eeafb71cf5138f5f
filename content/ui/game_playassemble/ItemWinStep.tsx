import { rewardCell } from '../basic_component/ItemRewardCell'
import { ProgressWins } from './ProgressWins'

/** A prize for wins. The strips of all steps make one line, which fills from win to win. */
export const ItemWinStep = rewardCell(
  <ProgressWins name="strip" left={-3} right={-3} top={92} height={7} touchable={false} />,
)
