import { Quiet } from '../theme/texts'
import { endRewardTile } from './ItemEndReward'

/** A reward tile of a result screen, on dark ground. */
export const ItemEndRewardOnDark = endRewardTile(Quiet)
