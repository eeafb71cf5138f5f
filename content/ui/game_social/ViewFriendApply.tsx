import { applications } from '../theme/applications'
import { ItemFriend } from './ItemFriend'

export const ViewFriendApply = applications(['好友申请', 'Friend requests'], ItemFriend)
