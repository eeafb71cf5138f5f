import { markButton } from '../theme/buttons'

export const ButtonFriendAgree = markButton('check', 'green', 64)
