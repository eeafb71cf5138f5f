import { markButton } from '../theme/buttons'

export const ButtonFriendRefuse = markButton('cross', 'red', 64)
