import { videoBox } from '../theme/videoBox'

export const ItemADBOXSignInReward = videoBox(126)
