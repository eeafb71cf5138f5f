import { signDay } from '../theme/dayGifts'

export const ItemSignInSendGifts = signDay(190)
