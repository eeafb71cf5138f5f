import { videoBox } from '../theme/videoBox'

/** The week's last one. */
export const ItemADBOXSignInLegendReward = videoBox(264, true)
